namespace Veltrane.Client;

/// <summary>
/// The columns between the start and the boss. Each stands for a distance from the start; the run knows only the one that the squads stand
/// on and the two ahead, and the others are shown without a sign.
/// </summary>
public sealed class ZVCDiveGameSectorSetMgr
{
    const float SecondLineDelay = 0.5f;

    readonly List<ZVCDiveGameSectorSet> m_lstZVCDiveGameSectorSet = [];
    SceneObject m_trParentOfSets = null!;
    int m_RealDepth;
    int m_RealSetSize;

    /// <summary>The second column of a dive that has just begun opens a little later than the first.</summary>
    bool m_bOpenAniForSecondLine;
    float m_fElapsedTimeToOpenAniForSecondLine;
    int m_UISectorSetIndexToOpenAniFor2ndLine;
    int m_SectorSetIndexToOpenAniFor2ndLine;

    IEnumerable<ZVCDiveGameSectorSet> ActiveSets => m_lstZVCDiveGameSectorSet.Where(static set => set.GetActive());

    public void Init(SceneObject parent) => m_trParentOfSets = parent;

    /// <param name="depth">Columns before the boss's.</param>
    public void Reset(int depth, int setSize, Action<ZVCDiveGameSector> onClick)
    {
        m_bOpenAniForSecondLine = false;
        m_RealDepth = ZVCDiveManager.IsDiveJump() ? depth : depth + 1;
        m_RealSetSize = setSize;
        while (AddColumn(m_RealDepth, onClick)) { }

        foreach (var (place, set) in m_lstZVCDiveGameSectorSet.Index())
        {
            set.Object.SetActive(place < m_RealDepth);
        }
    }

    /// <returns>Whether a column was still missing.</returns>
    public bool AddColumn(int wanted, Action<ZVCDiveGameSector> onClick)
    {
        if (
            m_lstZVCDiveGameSectorSet.Count >= wanted
            || ZVCDiveGameSectorSet.GetNewInstance(m_lstZVCDiveGameSectorSet.Count + 1, m_trParentOfSets, onClick) is not { } added
        )
        {
            return false;
        }

        m_lstZVCDiveGameSectorSet.Add(added);
        return true;
    }

    /// <param name="bShowOpenAni">For the column that has been discovered last; at the start, for both.</param>
    public void SetUI(ZVMDiveGameData dive, bool bShowOpenAni)
    {
        if (dive.Player!.PlayerBase.Distance > 0)
        {
            ShowUnderWay(dive, dive.Floor!.SlotSets.Count, bShowOpenAni, isBeforeScan: false);
        }
        else
        {
            ShowStart(dive.Floor!, dive.Floor!.SlotSets.Count, bShowOpenAni);
        }
    }

    /// <summary>Shows the board before the first scan, when nothing has been found yet.</summary>
    public void SetUIWhenStartBeforeScan(ZVMDiveGameData dive) => ShowStart(dive.Floor!, 0, bShowOpenAni: false);

    /// <summary>Shows all but the column that the scan is about to find.</summary>
    public void SetUIWhenAddSectorBeforeScan(ZVMDiveGameData dive) =>
        ShowUnderWay(dive, dive.Floor!.SlotSets.Count - 1, bShowOpenAni: false, isBeforeScan: true);

    public void Update()
    {
        if (!m_bOpenAniForSecondLine)
        {
            return;
        }

        m_fElapsedTimeToOpenAniForSecondLine += ZVCDiveGame.ShortFrame;
        if (m_fElapsedTimeToOpenAniForSecondLine >= SecondLineDelay)
        {
            m_bOpenAniForSecondLine = false;
            if (ZVCDiveGame.GetDiveGameData()?.Floor?.SlotSets.ElementAtOrDefault(m_SectorSetIndexToOpenAniFor2ndLine) is { } column)
            {
                m_lstZVCDiveGameSectorSet[m_UISectorSetIndexToOpenAniFor2ndLine].SetUIByData(column, bShowOpenAni: true);
            }
        }
    }

    public bool IsAnimating() => m_bOpenAniForSecondLine || m_lstZVCDiveGameSectorSet.Exists(static set => set.IsAnimating());

    public void StopAni() => m_lstZVCDiveGameSectorSet.ForEach(static set => set.StopAni());

    public ZVCDiveGameSector? GetBossSector() =>
        m_lstZVCDiveGameSectorSet
            .Take(m_RealDepth)
            .Reverse()
            .Select(static set => set.GetBossSector())
            .FirstOrDefault(static sector => sector is not null);

    public ZVCDiveGameSector? GetSector(ZVMDiveSlot slot) =>
        ActiveSets.Select(set => set.GetSector(slot)).FirstOrDefault(static sector => sector is not null);

    /// <param name="setIndex">Among the columns of the run.</param>
    public ZVCDiveGameSector? GetActiveDiveGameSector(int setIndex, int slotIndex) =>
        setIndex < 0 ? null : ActiveSets.ElementAtOrDefault(setIndex)?.GetSector(slotIndex);

    public bool CheckExistEuclidInNextSectors() => ActiveSets.Any(static set => Finds(set).Count > 0);

    /// <summary>Finds are taken first, since they cost nothing.</summary>
    public ZVCDiveGameSector? GetNextDiveGameSectorByAuto(bool bStart)
    {
        var finds = ActiveSets.Select(Finds).FirstOrDefault(static found => found.Count > 0);
        if (finds is not null)
        {
            return Any(finds);
        }

        var next = ActiveSets.ElementAtOrDefault(bStart ? 0 : 1);
        return next switch
        {
            null => null,
            { } only when only.GetRealSetSize() == 1 => only.GetSector(0),
            _ => Any([.. Selectable(next)]),
        };
    }

    static ZVCDiveGameSector? Any(List<ZVCDiveGameSector> sectors) =>
        sectors.Count == 0 ? null : sectors[ZVMRandom.Range(0, sectors.Count)];

    static IEnumerable<ZVCDiveGameSector> Selectable(ZVCDiveGameSectorSet set) =>
        set.UsedSectors().Where(static sector => sector.GetZVMDiveSlot() is not null && sector.CheckSelectable());

    static List<ZVCDiveGameSector> Finds(ZVCDiveGameSectorSet set) =>
        [.. Selectable(set).Where(static sector => ZVCDiveManager.IsEuclidSectorType(sector.GetZVMDiveSlot()!.SectorType))];

    void ShowStart(ZVMDiveFloor floor, int known, bool bShowOpenAni)
    {
        foreach (var (place, set) in Shown(floor))
        {
            set.SetActive(place < known);
            if (place >= known)
            {
                ShowUnknown(set, isBoss: place == floor.RandomSetCount || ZVCDiveManager.IsDiveJump());
            }
            else if (bShowOpenAni && place == 1)
            {
                (m_bOpenAniForSecondLine, m_fElapsedTimeToOpenAniForSecondLine) = (true, 0);
                (m_UISectorSetIndexToOpenAniFor2ndLine, m_SectorSetIndexToOpenAniFor2ndLine) = (place, place);
            }
            else
            {
                set.SetUIByData(floor.SlotSets[place], bShowOpenAni);
            }
        }
    }

    /// <param name="known">How many of the run's columns are shown.</param>
    void ShowUnderWay(ZVMDiveGameData dive, int known, bool bShowOpenAni, bool isBeforeScan)
    {
        var (floor, player) = (dive.Floor!, dive.Player!.PlayerBase);
        var standing = player.Distance - 1;
        foreach (var (place, set) in Shown(floor))
        {
            var column = place - Math.Max(standing, 0);
            set.SetActive(column >= 0 && column < known);
            if (!set.GetActive())
            {
                ShowUnknown(set, isBoss: place == floor.RandomSetCount || (isBeforeScan && ZVCDiveManager.IsDiveJump()));
                continue;
            }

            if (place == standing && place != floor.RandomSetCount)
            {
                ShowStandingOn(set, floor.SlotSets[column], player);
            }
            else
            {
                set.SetUIByData(floor.SlotSets[column], bShowOpenAni && column == known - 1);
            }

            if (isBeforeScan)
            {
                continue;
            }

            if (place == player.Distance && place != floor.RandomSetCount)
            {
                set.SetGrey();
            }
            else
            {
                set.InvalidGrey();
            }
        }
    }

    /// <summary>Of that column the run keeps only one sector, which is shown in its old row.</summary>
    void ShowStandingOn(ZVCDiveGameSectorSet set, ZVMDiveSlotSet column, ZVMDivePlayerBase player)
    {
        var isThere = player.State is ZVMDivePlayerState.Exploring or ZVMDivePlayerState.SelectArtifact;
        set.SetRealSize(m_RealSetSize);
        set.SetAllEmpty();
        set.GetSector(isThere ? player.SlotIndex : player.PrevSlotIndex)?.SetUI(column.Slots.FirstOrDefault());
    }

    void ShowUnknown(ZVCDiveGameSectorSet set, bool isBoss)
    {
        if (isBoss)
        {
            set.SetBoss();
            return;
        }

        set.SetRealSize(m_RealSetSize);
        set.SetAllEmpty();
    }

    /// <summary>A longer dive before this one has left more columns than it needs.</summary>
    IEnumerable<(int Place, ZVCDiveGameSectorSet Set)> Shown(ZVMDiveFloor floor)
    {
        foreach (var (place, set) in m_lstZVCDiveGameSectorSet.Index())
        {
            set.Object.SetActive(place <= floor.RandomSetCount && place < m_RealDepth);
            if (set.Object.ActiveSelf)
            {
                yield return (place, set);
            }
            else
            {
                set.SetActive(false);
            }
        }
    }
}
