using static Veltrane.Client.ZVC_SCEN_BASE;
using static Veltrane.Model.ZVMConst.Buff;

namespace Veltrane.Client;

// Locks, red dots and the marks of discounts. A facility shows what any of its doors shows.
public sealed partial class ZVCUIBaseSceneMenu
{
    public static bool IsEventEnabled(eUIOpenReserve type) =>
        type switch
        {
            eUIOpenReserve.Factory_Craft => HasDiscount(BuffType.BASE_FACTORY_CRAFT_CREDIT_DISCOUNT),
            eUIOpenReserve.Factory_Enchant or eUIOpenReserve.Factory_Tunning => HasDiscount(
                BuffType.BASE_FACTORY_ENCHANT_TUNING_CREDIT_DISCOUNT
            ),
            eUIOpenReserve.Personnel_Negotiate => HasDiscount(BuffType.BASE_PERSONNAL_NEGOTIATION_CREDIT_DISCOUNT),
            _ => false,
        };

    static bool HasDiscount(BuffType type) =>
        ZVCScenManager.CurrentUserData() is { } user && ZVCCompanyBuff.NeedShowEventMark(user.m_companyBuffDataList, type);

    static bool HasNews(eUIOpenReserve type) =>
        type switch
        {
            eUIOpenReserve.Factory_Craft => ZVCAlarmManager.CheckFactoryNotify(ZVCScenManager.CurrentUserData()),
            eUIOpenReserve.Hangar_Build => ZVCAlarmManager.CheckHangarNotify(ZVCScenManager.CurrentUserData()),
            eUIOpenReserve.Personnel_Scout => ZVCAlarmManager.CheckScoutNotify(ZVCScenManager.CurrentUserData()),
            _ => false,
        };

    public override void OnCompanyBuffUpdate(ZVMUserData userData) => NotifyCheck();

    void NotifyCheck()
    {
        Doors.ForEach(static door => door.Refresh(IsEventEnabled(door.Type), HasNews(door.Type)));
        foreach (var room in m_BaseScenMenuBtn)
        {
            var doors = Doors.FindAll(door => door.Object.Parent == room.animator?.Object);
            room.toggle?.SetGate(GateOf(room.Type));
            room.toggle?.m_objEvent.SetActive(doors.Exists(static door => door.m_objEvent.ActiveSelf));
            room.toggle?.m_objRedDot.SetActive(doors.Exists(static door => door.m_objRedDot.ActiveSelf));
        }
    }
}
