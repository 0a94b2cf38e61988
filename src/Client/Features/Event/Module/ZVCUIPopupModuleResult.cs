using System.Collections;

namespace Veltrane.Client;

/// <summary>What somebody has got in an event, on the event's own popup.</summary>
public sealed class ZVCUIPopupModuleResult : ZVCUIBase
{
    const string TRIGGER_INTRO = "INTRO";
    const string TRIGGER_OUTRO = "OUTRO";
    const float OutroTime = 0.3f;

    Action? dClose;
    Routine? exit;

    public List<ZVCUISlot> m_lstResult = null!;
    public List<ZVCUIComStateButton> m_csbtnBack = null!;
    public Animator m_Ani = null!;
    public SceneObject m_objMiscReward = null!;
    public Image m_imgMiscRewardIcon = null!;
    public Label m_lbMiscRewardDesc = null!;

    public override eMenutype eUIType => eMenutype.Popup;
    public override string MenuName => "Module Result Popup";

    /// <param name="assetName">A layout in a bundle of the same name; nothing for an event without such a popup.</param>
    public static ZVCUIPopupModuleResult? MakeInstance(string? assetName)
    {
        if (string.IsNullOrEmpty(assetName))
        {
            return null;
        }

        var popup = ZVCUIManager
            .OpenNewInstance<ZVCUIPopupModuleResult>(assetName, assetName, ZVCUIManager.eUIBaseRect.UIOverlay, null)
            .GetInstance<ZVCUIPopupModuleResult>();
        popup?.InitialiseOnce(popup.Init);
        return popup;
    }

    /// <summary>The best come first, and of the items only the first is told.</summary>
    public void Open(ZVMRewardData reward, Action? onClose)
    {
        var item = reward.miscItemDataList.FirstOrDefault();
        var templet = item is null ? null : ZVMItemManager.GetItemMiscTempletByID(item.ItemID);
        m_objMiscReward.SetActive(templet is not null);
        if (templet is not null)
        {
            m_lbMiscRewardDesc.Text = ZVCStringTable.GetString(
                "SI_DP_CONTRACT_MILEAGE_POINT_EVENT_CLB_003",
                templet.GetItemName(),
                item!.TotalCount
            );
            m_imgMiscRewardIcon.Sprite = ZVCResourceUtility.GetOrLoadMiscItemSmallIcon(templet);
        }

        reward.unitDataList = [.. reward.unitDataList.OrderByDescending(static unit => unit.GetUnitGrade())];
        Open([.. reward.unitDataList.Select(ZVCUISlot.SlotData.MakeUnitData)], onClose);
    }

    public void Open(ZVMRewardData? reward, ZVMAdditionalReward? additional, Action? onClose) =>
        Open([.. ZVCUISlot.MakeSlotDataListFromReward(reward), .. ZVCUISlot.MakeSlotDataListFromReward(additional)], onClose);

    public override void OnBackButton() => OnClose();

    public override void CloseInternal() => Object.Hide();

    void Init()
    {
        m_lstResult.ForEach(static slot => slot.Init());
        m_csbtnBack.ForEach(button => ZVCUtil.SetBindFunction(button, OnClose));
    }

    void Open(List<ZVCUISlot.SlotData> gains, Action? onClose)
    {
        dClose = onClose;
        foreach (var (slot, gain) in m_lstResult.ShowFor(gains))
        {
            slot.SetData(gain);
        }

        Object.Show();
        m_Ani.SetTrigger(TRIGGER_INTRO);
        UIOpened();
    }

    void OnClose()
    {
        if (exit is not { IsRunning: true })
        {
            m_Ani.SetTrigger(TRIGGER_OUTRO);
            exit = StartRoutine(Exit());
        }
    }

    IEnumerator Exit()
    {
        yield return Wait.Seconds(OutroTime);
        if (!m_Ani.GetCurrent(0).HasEnded)
        {
            yield return null;
        }

        exit = null;
        Close();
        dClose?.Invoke();
    }
}
