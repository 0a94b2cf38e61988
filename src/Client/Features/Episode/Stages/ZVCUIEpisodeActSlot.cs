/*
 * Shows one act, or one episode in place of its act, as a toggle in the side column. Init connects
 * the toggle, SetData stores the act and paints the slot, and Clear deselects it, takes it out of
 * its group and removes the effect. Episode, lock and gate are worked out from the act's first
 * stage at each reading, so they need an earlier SetData and an act that has a first stage. While
 * the toggle is locked, OnFrame repeats SetData with the stored arguments.
 */
using static Veltrane.Client.ZVCStringTable;

namespace Veltrane.Client;

/// <summary>An act in the side column, or a whole episode that has only one. A locked one says what opens it, or when.</summary>
public sealed class ZVCUIEpisodeActSlot : Component
{
    ZVCUIComToggleGroup? m_ToggleGroup;
    SceneObject? unlockEffect;
    bool isEpisode;
    readonly FrameTimer everySecond = new();

    public ZVCUIComToggle m_ToggleButton = null!;
    public Label m_lbTitle = null!;
    public Label m_lbSubTitle = null!;
    public Label m_lbMedals = null!;
    public Image m_imgEmblem = null!;
    public SceneObject m_objNew = null!;
    public Sprite m_spUnderWay = null!;
    public Sprite m_spDone = null!;
    public Sprite m_spLocked = null!;

    public ZVMActTemplet Act { get; private set; } = null!;

    public ZVMEpisodeTemplet Episode => First.EpisodeTemplet;

    /// <summary>
    /// Both must hold for an open slot: the first stage is reached and the gate's content is
    /// unlocked.
    /// </summary>
    public bool IsLocked => !First.IsReached || !ZVCContentManager.IsContentsUnlocked(Gate);

    /// <summary>
    /// The effect object doubles as the mark that this act's opening has not been looked at yet.
    /// </summary>
    public bool HasUnlockEffect => unlockEffect is not null;

    ZVMStageTemplet First => Act.FirstStage!;

    /// <summary>
    /// Daily stages alone have a content of their own to ask for; others ask with None.
    /// </summary>
    ContentsType Gate => First.IsDaily ? ZVCContentManager.GetContentsType(First) : ContentsType.None;

    public void Init(Action<ZVCUIEpisodeActSlot> onSelected)
    {
        // Lets a press on a locked toggle reach the callback, which then explains the lock.
        m_ToggleButton.m_bGetCallbackWhileLocked = true;
        ZVCUtil.SetToggleValueChangedDelegate(
            m_ToggleButton,
            isOn =>
            {
                // Tested before isOn, so a locked slot gives its message whichever way the toggle
                // went.
                if (IsLocked)
                {
                    ShowLockedMessage();
                }
                else if (isOn)
                {
                    onSelected(this);
                }
            }
        );
    }

    public void SetData(ZVMActTemplet act, ZVCUIComToggleGroup? group, bool bEPSlot)
    {
        (Act, m_ToggleGroup, isEpisode) = (act, group, bEPSlot);
        // Takes away the old group and effect first; otherwise a slot filled again could keep an
        // effect that belongs to another act.
        Clear();
        var (isLocked, missions) = (IsLocked, act.Stages.SelectMany(static stage => stage.Missions).ToList());
        // Outside the group the keys pass over it.
        m_ToggleButton.SetToggleGroup(isLocked ? null : group);
        m_ToggleButton.SetLock(isLocked, bForce: true);
        m_lbTitle.Text = bEPSlot ? Episode.GetEpisodeName() : GetString("SI_EPISODE_ACT", act.m_ActID);
        m_lbSubTitle.Text =
            isLocked ? LockText()
            : bEPSlot ? Episode.subTemplet?.GetEpisodeDescSub() ?? ""
            : act.GetActName();
        // Counts the missions of all stages together: three stages with three missions each, four
        // of them done, give "4 / 9".
        m_lbMedals.Text = isLocked || bEPSlot ? "" : $"{missions.Count(static one => one.IsDone)} / {missions.Count}";
        m_lbTitle.Color = m_imgEmblem.Color = isLocked ? Palette.Muted : Palette.Text;
        // The first match wins: lock, then the episode's own icon, then all stages cleared, and
        // otherwise under way.
        m_imgEmblem.Sprite =
            isLocked ? m_spLocked
            : bEPSlot
                ? ZVCResourceUtility.GetOrLoadAssetResource<Sprite>(Operations.SpriteBundle, Episode.subTemplet!.DefaultSubTabIcon, true)
            : act.Stages.All(static stage => stage.IsCleared) ? m_spDone
            : m_spUnderWay;
        m_objNew.SetActive(!isLocked && !bEPSlot && !act.Stages.Any(static stage => stage.IsCleared));
        // The first stage's id is the key here and in ForgetUnlock, so the two must stay the same.
        if (!isLocked && !bEPSlot && ZVCContentManager.UnlockEffectRequired(ContentsType.ACT, First.id))
        {
            unlockEffect = ZVCContentManager.AddUnlockedEffect(Object);
        }
    }

    /// <summary>Called when the player has seen that the act is open.</summary>
    public void ForgetUnlock()
    {
        if (HasUnlockEffect)
        {
            // The stored unlock goes along with the effect; if it stayed, the next SetData could
            // add the effect again.
            ZVCContentManager.RemoveUnlockedContent(ContentsType.ACT, First.id, bRemoveKey: true);
            RemoveEffect();
        }
    }

    public void Clear()
    {
        m_ToggleButton.Select(false, bForce: true, bImmediate: true);
        m_ToggleButton.SetToggleGroup(null);
        RemoveEffect();
    }

    /// <summary>An act that waits for its date counts down, and opens by itself.</summary>
    protected override void OnFrame()
    {
        // Asks the toggle's stored lock, not IsLocked: once the act opens IsLocked is already
        // false, and the one SetData that unlocks the slot would be missed.
        if (everySecond.IsDue() && m_ToggleButton.m_bLock)
        {
            SetData(Act, m_ToggleGroup, isEpisode);
        }
    }

    string LockText()
    {
        var condition = First.m_UnlockInfo;
        // Once the date has come something else holds the act shut. As this runs only for locked
        // slots, a reached first stage leaves the gate as the reason.
        if (ZVMContentUnlockManager.IsStarted(condition))
        {
            return First.IsReached
                ? ZVCContentManager.GetLockedMessage(Gate)
                : ZVCUtilString.GetUnlockConditionRequireDesc(First, bSimple: true);
        }

        var left = ZVCSynchronizedTime.GetTimeLeft(ZVMContentUnlockManager.GetConditionStartTime(condition));
        // With less than a second left, say 0.4, a fixed text replaces the countdown.
        return left.TotalSeconds < 1
            ? GetString("SI_DP_QUIT")
            : GetString("SI_DP_SHOP_CHAIN_NEXT_RESET_ONE_PARAM_CLOSE", ZVCUtilString.GetRemainTimeString(left, 2));
    }

    void ShowLockedMessage()
    {
        // The same split as in LockText: a reached stage is held by its gate, any other by its
        // unlock condition.
        if (First.IsReached)
        {
            ZVCContentManager.ShowLockedMessagePopup(Gate);
        }
        else
        {
            ZVCPopupMessageManager.AddPopupMessage(ZVCContentManager.MakeUnlockConditionString(First.m_UnlockInfo, bSimple: true));
        }
    }

    void RemoveEffect()
    {
        unlockEffect?.Destroy();
        // Set to null so that HasUnlockEffect turns false and a second call does nothing.
        unlockEffect = null;
    }
}
