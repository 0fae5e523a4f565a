import { feature } from 'topojson-client';
import type { GeometryCollection, GeometryObject, Topology } from 'topojson-specification';
import type { Camera } from './Camera';
import { project } from './projection';

type Ring = number[][];
type Area = GeometryObject<{ name?: string }>;
type States = Topology<{ states: GeometryCollection; counties: GeometryCollection<{ name: string }> }>;
type Countries = Topology<{ countries: GeometryCollection<{ name: string }> }>;

interface Shape {
  path: Path2D;
  west: number;
  east: number;
  north: number;
  south: number;
  name?: string;
}

interface State extends Shape {
  /** Those that are made so far. They are begun when the state is first seen from near. */
  counties: () => Shape[];
}

const colors = {
  sea: '#CFE0EA',
  land: '#F7F5F0',
  county: '#DDD8CC',
  state: '#A9A497',
  name: '#7F7A6E',
};

/** From this scale on the counties are told apart. */
const COUNTY_SCALE = 256 * 2 ** 7;

function shapeOf(rings: Ring[], name?: string): Shape {
  const shape: Shape = { path: new Path2D(), west: 1, east: 0, north: 1, south: 0, name };
  for (const ring of rings) {
    ring.forEach(([longitude = 0, latitude = 0], at) => {
      const { x, y } = project({ latitude, longitude });
      if (at === 0) shape.path.moveTo(x, y);
      else shape.path.lineTo(x, y);
      shape.west = Math.min(shape.west, x);
      shape.east = Math.max(shape.east, x);
      shape.north = Math.min(shape.north, y);
      shape.south = Math.max(shape.south, y);
    });
    shape.path.closePath();
  }
  return shape;
}

/** How long the making of shapes may keep a touch waiting. */
const TURN = 8;

/** Makes one after the other, with room for touches between them. */
async function makeInTurns<Item, Made>(items: Item[], make: (item: Item) => Made[]): Promise<Made[]> {
  const made: Made[] = [];
  let end = 0;
  for (const item of items) {
    if (performance.now() > end) {
      await new Promise((resolve) => setTimeout(resolve));
      end = performance.now() + TURN;
    }
    made.push(...make(item));
  }
  return made;
}

const read = async <Outlines>(name: string) =>
  (await (await fetch(`/outlines/${name}.json`)).json()) as Outlines;

/** The outlines of states and counties, which stand for the streets of a map service. */
export async function loadOutlines(
  redraw: () => void,
): Promise<(context: CanvasRenderingContext2D, camera: Camera) => void> {
  const [atlas, world] = await Promise.all([read<States>('states'), read<Countries>('countries')]);
  const shapesOf = (area: Area, topology: Topology = atlas): Shape[] => {
    const collection: GeometryCollection<{ name?: string }> = {
      type: 'GeometryCollection',
      geometries: [area],
    };
    return feature(topology, collection).features.flatMap(({ geometry, properties }) => {
      if (geometry.type === 'Polygon') return shapeOf(geometry.coordinates, properties.name);
      return geometry.type === 'MultiPolygon' ? shapeOf(geometry.coordinates.flat(), properties.name) : [];
    });
  };
  const { states: stateAreas, counties: countyAreas } = atlas.objects;
  const states = await makeInTurns(stateAreas.geometries, (geometry): State[] => {
    let counties: Shape[] | undefined;
    const begin = async () => {
      // A county's number begins with its state's.
      const within = countyAreas.geometries.filter(({ id }) => String(id).startsWith(String(geometry.id)));
      counties = await makeInTurns(within, (county) => shapesOf(county));
      redraw();
    };
    return shapesOf(geometry as Area).map((shape) => ({
      ...shape,
      counties: () => {
        if (!counties) {
          counties = [];
          void begin();
        }
        return counties;
      },
    }));
  });

  // Canada and Mexico, by their ISO numbers.
  const near = world.objects.countries.geometries.filter(({ id }) => id === '124' || id === '484');
  const neighbours = near.flatMap((country) => shapesOf(country, world));

  return (context, camera) => {
    const { width, height, scale, left, top } = camera.view;
    const isSeen = ({ west, east, north, south }: Shape) =>
      east * scale + left > 0 &&
      west * scale + left < width &&
      south * scale + top > 0 &&
      north * scale + top < height;
    const outline = (shapes: Shape[], color: string, thickness: number) => {
      context.strokeStyle = color;
      context.lineWidth = thickness / scale;
      shapes.forEach(({ path }) => context.stroke(path));
    };

    context.fillStyle = colors.sea;
    context.fillRect(0, 0, width, height);
    const seen = states.filter(isSeen);
    const counties = scale < COUNTY_SCALE ? [] : seen.flatMap((state) => state.counties()).filter(isSeen);
    context.save();
    context.translate(left, top);
    context.scale(scale, scale);
    context.lineJoin = 'round';
    context.fillStyle = colors.land;
    [...neighbours, ...seen].forEach(({ path }) => context.fill(path));
    outline(neighbours, colors.state, 1);
    outline(counties, colors.county, 1);
    outline(seen, colors.state, 1.25);
    context.restore();

    context.font = '500 12px "Public Sans", sans-serif';
    context.textAlign = 'center';
    context.fillStyle = colors.name;
    for (const { name = '', west, east, north, south } of counties) {
      if ((east - west) * scale < context.measureText(name).width + 16) continue;
      context.fillText(name, ((west + east) / 2) * scale + left, ((north + south) / 2) * scale + top);
    }
  };
}
