import type { Duration } from '@/utils/math';
import { MathUtils } from '@/utils/math';
import type { Datamap, PartialDatamap } from '../../record';
import { dealer } from '../../record/dealer';
import { getters, instant, setters } from '../plain';
import { freeText } from '../setting';
import { AmbrixAndWifi, BrandCode, BrandName } from './installation';

/** The contact texts that the thermostat shows to the homeowner. */
export const DealerInfo = {
  Name: freeText('dealerName', dealer.dealerName.maxLength),
  Phone: freeText('dealerPhone'),
  Email: freeText('dealerEmail'),
  Website: freeText('dealerWebsite'),
  Message: freeText('dealerMessage'),
};

enum ResponseStatus {
  GRANT = 1,
  DENY = 2,
}

const answer = (requestId: string, status: ResponseStatus): PartialDatamap => ({
  dealerAccessResponseId: requestId,
  dealerAccessResponseStatus: status,
});

/** A dealer's request for access to the thermostat, the homeowner's answer and the access granted. */
export const DealerService = {
  NO_ACCESS: 0,
  READ_ACCESS: 1,
  EDIT_ACCESS: 2,
  ResponseStatus,

  ...getters(
    'dealerAccess',
    'dealerAccessRequestId',
    'dealerAccessRequestName',
    'dealerAccessRequestPhone',
    'dealerAccessResponseId',
    'dealerAccessResponseStatus',
    'dealerAccessGrantId',
    'dealerAccessGrantName',
  ),
  ...setters('dealerAccess', 'dealerAccessResponseId', 'dealerAccessResponseStatus'),

  getDealerAccessRequestDuration: (datamap: Datamap): Duration =>
    MathUtils.deserializeDuration(datamap.dealerAccessRequestDuration),
  getDealerAccessRequestTimestamp: (datamap: Datamap) => instant(datamap.dealerAccessRequestTimestamp),
  getDealerAccessGrantExpires: (datamap: Datamap) => instant(datamap.dealerAccessGrantExpires),

  allowDealerAccessResponse: (requestId: string) => answer(requestId, ResponseStatus.GRANT),
  denyDealerAccessResponse: (requestId: string) => answer(requestId, ResponseStatus.DENY),

  hasDealerServiceSupport: (datamap: Datamap) => BrandName.getCode(datamap) === BrandCode.Tovrel,

  /** A request waits until it is answered, as long as the thermostat is connected to the cloud. */
  pendingDealerAccessRequest: (datamap: Datamap) =>
    AmbrixAndWifi.ambrixConnected(datamap) &&
    Boolean(datamap.dealerAccessRequestId) &&
    datamap.dealerAccessRequestId !== datamap.dealerAccessResponseId,
};
