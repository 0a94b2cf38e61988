/*
 * Runs the headquarters button: a red dot for things that wait there and an event mark for running
 * discounts. The base class calls ContentsUpdate only while the button is unlocked, and that
 * recomputes both marks from the user data. CheckEquipCreationState keeps no state and can be
 * asked from elsewhere. A click goes to the action given to Init, unless the lock refuses it.
 */
namespace Veltrane.Client;

/// <summary>The way to the headquarters. Its dot tells of a finished craft, a ship that can be built now, a scout or an office notice.</summary>
public sealed class ZVCUILobbyMenuBase : ZVCUILobbyMenuButtonBase
{
    public enum HeadquartersWorkState
    {
        Idle = -1,
        Working = 0,
        Complete = 1,
    }

    static readonly ZVMConst.Buff.BuffType[] DiscountBuffs =
    [
        ZVMConst.Buff.BuffType.BASE_PERSONNAL_NEGOTIATION_CREDIT_DISCOUNT,
        ZVMConst.Buff.BuffType.BASE_FACTORY_CRAFT_CREDIT_DISCOUNT,
        ZVMConst.Buff.BuffType.BASE_FACTORY_ENCHANT_TUNING_CREDIT_DISCOUNT,
    ];

    Action? dOnButton;

    public SceneObject? m_objEvent;
    public SceneObject? m_objReddot;
    public ZVCUIComStateButton m_csbtnButton = null!;

    public void Init(Action onButton, ContentsType contentsType)
    {
        (dOnButton, m_ContentsType) = (onButton, contentsType);
        ZVCUtil.SetBindFunction(m_csbtnButton, OnBtn);
    }

    /// <summary>One finished craft counts, whatever the others do.</summary>
    public static HeadquartersWorkState CheckEquipCreationState(ZVMCraftData? creationData)
    {
        // Without craft data, or before crafting is unlocked, there is nothing to report, so the
        // slots are not looked at.
        if (creationData is null || !ZVCContentManager.IsContentsUnlocked(ContentsType.FACTORY_CRAFT))
        {
            return HeadquartersWorkState.Idle;
        }

        // One time for all slots, so that they are judged at the same moment.
        var now = ZVCSynchronizedTime.GetServerUTCTime();
        var states = creationData.m_dicSlot.Values.Select(slot => slot.GetState(now)).ToList();
        // The order sets the rank: slots that are creating, completed and empty give Complete;
        // creating and empty give Working; no slot in either state gives Idle.
        return states.Contains(ZVM_CRAFT_SLOT_STATE.NECSS_COMPLETED) ? HeadquartersWorkState.Complete
            : states.Contains(ZVM_CRAFT_SLOT_STATE.NECSS_CREATING_NOW) ? HeadquartersWorkState.Working
            : HeadquartersWorkState.Idle;
    }

    protected override void ContentsUpdate(ZVMUserData? userData)
    {
        if (userData is null)
        {
            // Without user data both marks stay as they were.
            return;
        }

        var craft = CheckEquipCreationState(userData.m_CraftData);
        // The checks stop at the first that is true, so the later ones must not be relied on to
        // run each time.
        var isComplete =
            craft == HeadquartersWorkState.Complete
            || ZVCAlarmManager.CheckHangarNotify(userData)
            || ZVCAlarmManager.CheckScoutNotify(userData)
            || ZVCAlarmManager.CheckOfficeDormNotify(userData);
        ZVCUtil.SetGameobjectActive(m_objReddot, isComplete);
        var buffs = userData.m_companyBuffDataList;
        // A single one of the listed discounts is enough to show the mark.
        ZVCUtil.SetGameobjectActive(m_objEvent, DiscountBuffs.Any(type => ZVCCompanyBuff.NeedShowEventMark(buffs, type)));
    }

    void OnBtn()
    {
        // RefuseWhileLocked also shows the locked message, so nothing more is needed here when it
        // returns true.
        if (!RefuseWhileLocked())
        {
            dOnButton?.Invoke();
        }
    }
}
