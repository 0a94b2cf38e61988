namespace Veltrane.Client;

/// <summary>The side column of an episode: its acts, or for daily drills and supply runs all episodes of that kind.</summary>
public sealed class ZVCUIEPActSlotMgr : Component
{
    readonly List<ZVCUIEpisodeActSlot> m_listItemSlot = [];
    Action<ZVMEpisodeTemplet, ZVMActTemplet>? onSelected;
    ZVMEpisodeTemplet? episode;

    public ZVCUIEpisodeActSlot m_pfbSlot = null!;
    public ZVCUIComToggleGroup m_ZVCUIComToggleGroup = null!;

    /// <summary>Episodes are listed in place of acts.</summary>
    public bool m_bEPSlot => episode?.m_EPCategory is EPISODE_CATEGORY.EC_DAILY or EPISODE_CATEGORY.EC_SUPPLY;

    /// <summary>The one that is shown, or was last.</summary>
    public int ActID { get; private set; }

    /// <summary>An act that has opened and was not looked at yet; 0 for none.</summary>
    public int NewActID => Slots.LastOrDefault(static slot => slot.HasUnlockEffect)?.Act.m_ActID ?? 0;

    IEnumerable<ZVCUIEpisodeActSlot> Slots => m_listItemSlot.Where(static slot => slot.Object.ActiveSelf);

    public void InitUI(Action<ZVMEpisodeTemplet, ZVMActTemplet> onActSelected) => onSelected = onActSelected;

    public void ResetUIByData(ZVMEpisodeTemplet shown, EPISODE_DIFFICULTY difficulty)
    {
        episode = shown;
        var acts = m_bEPSlot
            ? ZVMEpisodeMgr
                .GetListZVMEpisodeTempletByCategory(shown.m_EPCategory, bOnlyOpen: true)
                .Union([shown])
                .Select(one => one.GetActTemplet(1, difficulty))
            : shown.GetActTemplets(difficulty).Values.OrderBy(static act => act.m_ActID);
        var listed = acts.OfType<ZVMActTemplet>().Where(static act => act.FirstStage is { EnableByTag: true }).ToList();
        Close();
        foreach (
            var (slot, act) in m_listItemSlot.ShowCopies(
                listed,
                m_pfbSlot,
                m_ZVCUIComToggleGroup.Object,
                slot => slot.Init(OnSelectedActSlot)
            )
        )
        {
            slot.SetData(act, m_ZVCUIComToggleGroup, m_bEPSlot);
        }
    }

    /// <summary>The latest that the player has reached stands in for one that is closed.</summary>
    public void SelectActSlot(int actID)
    {
        var own = Slots.Where(slot => slot.Episode == episode).ToList();
        var open = own.FindAll(static slot => !slot.IsLocked);
        if ((open.Find(slot => slot.Act.m_ActID == actID) ?? open.LastOrDefault() ?? own.FirstOrDefault()) is { } chosen)
        {
            chosen.m_ToggleButton.Select(true, bForce: true);
            OnSelectedActSlot(chosen);
        }
    }

    public ZVCUIEpisodeActSlot? GetSlotByActIndex(int actIndex) => Slots.FirstOrDefault(slot => slot.Act.m_ActID == actIndex);

    public void Close() => m_listItemSlot.ForEach(static slot => slot.Clear());

    void OnSelectedActSlot(ZVCUIEpisodeActSlot slot)
    {
        (episode, ActID) = (slot.Episode, slot.Act.m_ActID);
        slot.ForgetUnlock();
        onSelected?.Invoke(slot.Episode, slot.Act);
    }
}
