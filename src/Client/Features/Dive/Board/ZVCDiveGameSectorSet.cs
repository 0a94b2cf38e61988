using System.Collections;

namespace Veltrane.Client;

/// <summary>
/// One column of the board. It has two layouts, so that an even and an odd number of sectors both stand around its middle; each shows as
/// many of its sectors as the column has.
/// </summary>
public sealed class ZVCDiveGameSectorSet : Component
{
    const float OpeningStep = 0.1f;

    bool m_bEven = true;
    int m_RealSetSize;
    int m_Distance;
    bool m_bRealActive;
    Routine? m_coAni;
    ZVCAssetInstanceData? m_InstanceData;

    public SceneObject m_ZVM_UI_DIVE_PROCESS_SECTOR_SET_EVEN = null!;
    public SceneObject m_ZVM_UI_DIVE_PROCESS_SECTOR_SET_ODD = null!;

    /// <summary>From above.</summary>
    public List<ZVCDiveGameSector> m_lstZVCDiveGameSectorEven = [];
    public List<ZVCDiveGameSector> m_lstZVCDiveGameSectorOdd = [];

    /// <summary>How far each column stands from the one before.</summary>
    public System.Numerics.Vector3 m_Step;

    public static ZVCDiveGameSectorSet? GetNewInstance(int distance, SceneObject parent, Action<ZVCDiveGameSector> onClick)
    {
        var set = LayoutInstances.Open<ZVCDiveGameSectorSet>(
            "AB_UI_ZVM_UI_WORLD_MAP_DIVE",
            "ZVM_UI_DIVE_PROCESS_SECTOR_SET",
            parent,
            out var record
        );
        if (set is not null)
        {
            (set.m_InstanceData, set.m_Distance) = (record, distance);
            set.Object.LocalPosition = set.m_Step * distance;
            foreach (var sector in set.m_lstZVCDiveGameSectorEven.Concat(set.m_lstZVCDiveGameSectorOdd))
            {
                sector.Init(set, onClick);
            }
        }

        return set;
    }

    public List<ZVCDiveGameSector> GetCurrSectorList() => m_bEven ? m_lstZVCDiveGameSectorEven : m_lstZVCDiveGameSectorOdd;

    /// <summary>The column's distance from the start; the first column has 1.</summary>
    public int GetDistance() => m_Distance;

    public int GetRealSetSize() => m_RealSetSize;

    /// <summary>Whether it shows a column that the squads have discovered.</summary>
    public bool GetActive() => m_bRealActive;

    public void SetActive(bool bSet) => m_bRealActive = bSet;

    public int GetStartIndex() => (GetCurrSectorList().Count / 2) - (m_RealSetSize / 2);

    public bool IsAnimating() => m_coAni is { IsRunning: true };

    public void StopAni()
    {
        m_coAni?.Stop();
        m_coAni = null;
    }

    public void SetEven(bool bEven)
    {
        m_bEven = bEven;
        m_ZVM_UI_DIVE_PROCESS_SECTOR_SET_EVEN.SetActive(bEven);
        m_ZVM_UI_DIVE_PROCESS_SECTOR_SET_ODD.SetActive(!bEven);
    }

    public void SetRealSize(int size)
    {
        m_RealSetSize = size;
        SetEven(size % 2 == 0);
        foreach (var (place, sector) in GetCurrSectorList().Index())
        {
            sector.Object.SetActive(IsUsed(place));
        }
    }

    public void SetUIByData(ZVMDiveSlotSet slotSet, bool bShowOpenAni)
    {
        SetRealSize(slotSet.Slots.Count);
        StopAni();
        if (bShowOpenAni && Object.IsActive)
        {
            m_coAni = StartRoutine(ProcessGameSectorSpawnAni(slotSet));
            return;
        }

        Fill(slotSet.Slots);
    }

    public void SetAllEmpty()
    {
        StopAni();
        Fill(Enumerable.Range(0, m_RealSetSize).Select(static _ => new ZVMDiveSlot()));
    }

    public void SetBoss()
    {
        StopAni();
        SetEven(false);
        var middle = m_lstZVCDiveGameSectorOdd.Count / 2;
        foreach (var (place, sector) in m_lstZVCDiveGameSectorOdd.Index())
        {
            sector.Object.SetActive(place == middle);
        }

        var boss = m_lstZVCDiveGameSectorOdd[middle];
        boss.SetUI(new(ZVM_DIVE_SECTOR_TYPE.NDST_SECTOR_BOSS, ZVM_DIVE_EVENT_TYPE.NDET_DUNGEON_BOSS, 0, 0, 0));
        boss.SetSelected(false);
    }

    /// <summary>Greys out the sectors that are not beside the squads' row, and so out of reach.</summary>
    public void SetGrey()
    {
        InvalidGrey();
        var row = ZVCDiveGame.GetDiveGameData()?.Player?.PlayerBase.SlotIndex ?? 0;
        foreach (var sector in UsedSectors().Where(sector => Math.Abs(sector.GetSlotIndex() - row) > 1))
        {
            sector.SetGrey();
        }
    }

    public void InvalidGrey()
    {
        m_lstZVCDiveGameSectorEven.ForEach(static sector => sector.InvaldGrey());
        m_lstZVCDiveGameSectorOdd.ForEach(static sector => sector.InvaldGrey());
    }

    public static void SetDiveGameSectorData(ZVCDiveGameSector? sector, ZVMDiveSlot? slot, int uiIndex, int realIndex)
    {
        if (sector is not null && slot is not null)
        {
            sector.SetUI(slot);
            sector.SetUISlotIndex(uiIndex);
            sector.SetSlotIndex(realIndex);
        }
    }

    /// <summary>The one that shows this very record.</summary>
    public ZVCDiveGameSector? GetSector(ZVMDiveSlot slot) =>
        GetCurrSectorList().Find(sector => ReferenceEquals(sector.GetZVMDiveSlot(), slot));

    public ZVCDiveGameSector? GetSector(int realIndex) =>
        realIndex >= 0 && realIndex < m_RealSetSize ? GetCurrSectorList().ElementAtOrDefault(GetStartIndex() + realIndex) : null;

    public ZVCDiveGameSector? GetBossSector() =>
        GetCurrSectorList()
            .Find(static sector => sector.Object.ActiveSelf && sector.GetZVMDiveSlot()?.EventType == ZVM_DIVE_EVENT_TYPE.NDET_DUNGEON_BOSS);

    public IEnumerable<ZVCDiveGameSector> UsedSectors() => GetCurrSectorList().Skip(GetStartIndex()).Take(m_RealSetSize);

    protected override void OnDestroyed() => ZVCAssetResourceManager.CloseInstance(m_InstanceData);

    bool IsUsed(int place) => place >= GetStartIndex() && place < GetStartIndex() + m_RealSetSize;

    void Fill(IEnumerable<ZVMDiveSlot> slots)
    {
        foreach (var (real, slot) in slots.Index())
        {
            Fill(real, slot);
        }
    }

    void Fill(int real, ZVMDiveSlot slot) => SetDiveGameSectorData(GetSector(real), slot, GetStartIndex() + real, real);

    /// <summary>Its sectors come to light one after another.</summary>
    IEnumerator ProcessGameSectorSpawnAni(ZVMDiveSlotSet slotSet)
    {
        foreach (var sector in UsedSectors())
        {
            sector.Object.Hide();
        }

        foreach (var (real, slot) in slotSet.Slots.Index())
        {
            Fill(real, slot);
            GetSector(real)?.Object.Show();
            GetSector(real)?.PlayOpenAni();
            yield return Wait.Seconds(OpeningStep);
        }

        m_coAni = null;
    }
}
