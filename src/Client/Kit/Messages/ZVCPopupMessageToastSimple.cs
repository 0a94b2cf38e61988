using System.Collections;

namespace Veltrane.Client;

/// <summary>Small gains in a column of rows: the top one leaves, the others move up, and new ones follow from below.</summary>
[ScreenLayout("ab_ui_zvm_ui_popup_ok_cancel_box", "ZVM_UI_POPUP_MESSAGE_TOAST", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed partial class ZVCPopupMessageToastSimple : SingleScreen<ZVCPopupMessageToastSimple>
{
    readonly List<MessageData> m_queueList = [];

    /// <summary>The messages in sight, from the top.</summary>
    readonly List<ZVCUIMessageToastSimpleSlot> shown = [];

    readonly Stack<ZVCUIMessageToastSimpleSlot> spare = new();
    Routine? update;

    /// <summary>It outlives the change of scene at the battle's end, which it was waiting for.</summary>
    bool m_rewardFromBattle;

    /// <summary>Rows in sight at once.</summary>
    public int maxCount = 4;

    public float spacing = 8;

    /// <summary>Seconds in which rows come, go and move up.</summary>
    public float slotMovingUpDuration = 0.25f;

    /// <summary>Seconds that a row stays at least. It leaves only from the top.</summary>
    public float stayTime = 2;

    /// <summary>Copied for every row.</summary>
    public ZVCUIMessageToastSimpleSlot m_Slot = null!;

    public override eMenutype eUIType => eMenutype.Overlay;

    public override string MenuName => "Toast Message Simple";

    public override ZVCUIManager.eUIUnloadFlag UnloadFlag => ZVCUIManager.eUIUnloadFlag.ONLY_MEMORY_SHORTAGE;

    /// <summary>Called at the end of every scene.</summary>
    public static new void CheckInstanceAndClose()
    {
        if (LoadedInstance is not { } toast)
        {
            return;
        }

        if (toast.m_rewardFromBattle)
        {
            toast.m_rewardFromBattle = false;
        }
        else
        {
            toast.Close();
        }
    }

    /// <param name="onClose">Called at once: nobody waits for a toast.</param>
    public void Open(ZVMRewardData? rewardData, ZVMAdditionalReward? additionalReward = null, Action? onClose = null)
    {
        foreach (
            var data in ZVCUISlot.MakeSlotDataListFromReward(rewardData).Concat(ZVCUISlot.MakeSlotDataListFromReward(additionalReward))
        )
        {
            Add(data);
        }

        if (!IsOpen)
        {
            UIOpened();
        }

        m_rewardFromBattle |= ZVCScenManager.IsInBattle;
        // One that finds nothing to show is over before it is kept here.
        update = update is { IsRunning: true } ? update : StartRoutine(Run());
        onClose?.Invoke();
    }

    public override void CloseInternal()
    {
        update?.Stop();
        update = null;
        m_queueList.Clear();
        shown.ForEach(PutAway);
        shown.Clear();
        m_rewardFromBattle = false;
        Object.Hide();
    }

    protected override void OnCreated() => m_Slot.Object.Hide();

    IEnumerator Run()
    {
        while (ZVCScenManager.IsInBattle)
        {
            yield return Wait.NextFrame;
        }

        while (FillFreePlaces())
        {
            var leaving = shown[0];
            yield return Wait.Seconds(slotMovingUpDuration);
            while (leaving.ShownFor < stayTime)
            {
                FillFreePlaces();
                yield return Wait.NextFrame;
            }

            shown.RemoveAt(0);
            yield return leaving.m_CanvasGroup.TweenAlpha(0, slotMovingUpDuration);
            PutAway(leaving);
            for (var i = 0; i < shown.Count; i++)
            {
                shown[i].Object.TweenAnchoredY(PlaceOf(i), slotMovingUpDuration).Eased(Ease.OutCubic);
            }
        }

        Close();
    }

    /// <summary>False: there is nothing left to show.</summary>
    bool FillFreePlaces()
    {
        while (shown.Count < maxCount && m_queueList.Count > 0)
        {
            var row = spare.TryPop(out var old) ? old : m_Slot.Copy(m_Slot.Object.Parent);
            row.SetData(m_queueList[0]);
            m_queueList.RemoveAt(0);
            row.Object.AnchoredPosition = row.Object.AnchoredPosition with { Y = PlaceOf(shown.Count + 1) };
            row.m_CanvasGroup.Alpha = 0;
            row.Object.Show();
            row.Object.TweenAnchoredY(PlaceOf(shown.Count), slotMovingUpDuration).Eased(Ease.OutCubic);
            row.m_CanvasGroup.TweenAlpha(1, slotMovingUpDuration);
            shown.Add(row);
        }

        return shown.Count > 0;
    }

    float PlaceOf(int index) => -index * (m_Slot.Object.GetHeight() + spacing);

    void PutAway(ZVCUIMessageToastSimpleSlot row)
    {
        Tweens.Stop(row.Object);
        Tweens.Stop(row.m_CanvasGroup);
        row.Object.Hide();
        spare.Push(row);
    }
}
