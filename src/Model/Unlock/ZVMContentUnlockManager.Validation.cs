/*
 * Checks that the target of a condition exists and that its date or text can be used, without
 * looking at any player. One switch yields the message of the first fault found, or null, and that
 * message is logged before the result is returned. Types without an arm count as valid.
 */
using static Veltrane.Model.STAGE_UNLOCK_REQ_TYPE;

namespace Veltrane.Model;

// Whether what a condition names exists.
public static partial class ZVMContentUnlockManager
{
    public static bool IsValidMissionUnlockType(in UnlockInfo unlockInfo) =>
        IsValidMissionUnlockType(unlockInfo.eReqType, unlockInfo.reqValue, unlockInfo.reqValueStr, unlockInfo.reqDateTime);

    public static bool IsValidMissionUnlockType(STAGE_UNLOCK_REQ_TYPE reqType, int reqValue, string reqValueStr, DateTime reqDateTime)
    {
        // Two endings for the messages: this one shows the number, the next one the text,
        // depending on which the type relies on.
        var value = $"m_StageUnlockReqType : {reqType}, m_MissionUnlockReqValue : {reqValue}";
        var text = $"m_StageUnlockReqType : {reqType}, m_MissionUnlockReqValueStr : {reqValueStr}";
        // An arm whose "when" fails hands the type on to the arms below.
        // SURT_CLEAR_WARFARE_START_DATETIME is thus tested twice: without a date it reports the
        // date only, with one it goes on to the warfare lookup. The ranges go by enum order, so a
        // type inserted between their ends is checked with them. A product of unlimited purchase
        // is refused because its condition waits for zero purchases left.
        var fault = reqType switch
        {
            SURT_START_DATETIME
            or SURT_CLEAR_WARFARE_START_DATETIME
            or SURT_CLEAR_DUNGEON_START_DATETIME when reqDateTime == DateTime.MinValue =>
                $"컨텐츠 해제조건(시작시간 설정) 시간이 존재하지 않거나 잘못입력됨 {text}",
            SURT_CLEAR_WARFARE or SURT_CLEAR_WARFARE_START_DATETIME when ZVMWarfareTemplet.Find(reqValue) is null =>
                $"전역 클리어 대상이 존재하지 않음 {value}",
            SURT_CLEAR_DUNGEON or SURT_CLEAR_DUNGEON_START_DATETIME when ZVMDungeonManager.GetDungeonTempletBase(reqValue) is null =>
                $"던전 클리어 대상이 존재하지 않음 {value}",
            >= SURT_UNIT_GET and <= SURT_UNIT_DEVOTION when ZVMUnitManager.GetUnitTempletBase(reqValue) is null =>
                $"유닛 획득 대상이 존재하지 않음 {value}",
            SURT_CLEAR_DIVE when !DiveExists(reqValue) => $"컨텐츠 해제조건(다이브 클리어) 대상이 존재하지 않음 {value}",
            SURT_DIVE_HISTORY_CLEARED when !DiveExists(reqValue) => $"컨텐츠 해제조건(다이브 클리어 기록) 대상이 존재하지 않음 {value}",
            SURT_CLEAR_PHASE when ZVMPhaseTemplet.Find(reqValue) is null => $"페이즈 클리어 대상이 존재하지 않음 {value}",
            SURT_RETURN_USER when reqValueStr.Length > 0 && !Enum.TryParse<ReturningUserType>(reqValueStr, out _) =>
                $"컨텐츠 해제조건(리턴유저) ReturningUserType 타입이 존재하지 않거나 잘못입력됨 {text}",
            SURT_SHOP_BUY_ITEM_ALL => ShopItemTemplet.Find(reqValue)?.resetType switch
            {
                null => $"컨텐츠 해제조건 SURT_SHOP_BUY_ITEM_ALL : 상품이 존재하지 않음. {value}",
                SHOP_RESET_TYPE.Unlimited => $"컨텐츠 해제조건 SURT_SHOP_BUY_ITEM_ALL : 목표 상품이 무한 구매 가능함. {value}",
                _ => null,
            },
            >= SURT_INTERVAL and <= SURT_CLEAR_PHASE_INTERVAL when ZVMIntervalTemplet.Find(reqValueStr) is null =>
                $"인터벌 템플릿이 존재하지 않음. reqType : {reqType}, reqValueStr : {reqValueStr}",
            _ => null,
        };
        if (fault is not null)
        {
            Log.Error($"[ContentUnlock] {fault}");
        }

        // A SURT_CLEAR_LAST_STAGE whose stage is missing is invalid too, but gets no log entry.
        return fault is null && (reqType != SURT_CLEAR_LAST_STAGE || ZVMStageTemplet.Find(reqValue) is not null);
    }

    static bool DiveExists(int diveId) => ZVMDiveTemplet.Find(diveId) is not null;
}
