using static Veltrane.Client.ZVCUIComGuildArtifactContent.GUILD_ARTIFACT_STORAGE_VIEW_TYPE;

namespace Veltrane.Client;

/// <summary>The artifacts that a guild has won: under their arenas, one after the other, or with what all of them do together.</summary>
public sealed class ZVCUIComGuildArtifactContent : Component
{
    const string Movement = "ZVM_UI_POPUP_CONSORTIUM_COOP_ARTIFACT_STORAGE_CONTENT_";

    readonly List<ArtifactSlotData> m_lstSlotDataByArena = [];
    readonly List<ArtifactSlotData> m_lstSlotDataByID = [];

    GUILD_ARTIFACT_STORAGE_VIEW_TYPE m_CurViewType;
    GUILD_ARTIFACT_STORAGE_VIEW_TYPE m_LastViewType;

    public ZVCPopupGuildCoopArtifactStorageSlot m_pfbNormalSlot = null!;
    public Animator m_Animator = null!;
    public ZVCUIComToggle m_tglEach = null!;
    public ZVCUIComToggle m_tglAll = null!;
    public ZVCUIComToggle m_tglArena = null!;
    public LoopingList m_loop = null!;
    public Label m_lbAll = null!;
    public SceneObject m_objNone = null!;

    public enum GUILD_ARTIFACT_STORAGE_VIEW_TYPE
    {
        NONE,
        ALL,
        EACH,
        ARENA,
    }

    List<ArtifactSlotData> Rows => m_CurViewType == ARENA ? m_lstSlotDataByArena : m_lstSlotDataByID;

    public void Init()
    {
        _ = new CellPool<ZVCPopupGuildCoopArtifactStorageSlot>(
            m_loop,
            m_pfbNormalSlot,
            (row, index) => row.SetData(Rows[index]),
            static row => row.Init()
        );
        ZVCUtil.SetToggleValueChangedDelegate(m_tglEach, on => OnChangedView(on, EACH));
        ZVCUtil.SetToggleValueChangedDelegate(m_tglAll, on => OnChangedView(on, ALL));
        ZVCUtil.SetToggleValueChangedDelegate(m_tglArena, on => OnChangedView(on, ARENA));
    }

    /// <param name="dicArtifactTemplet">Those that are won, by arena.</param>
    public void SetData(Dictionary<int, List<GuildDungeonArtifactTemplet>> dicArtifactTemplet)
    {
        if (m_CurViewType == NONE)
        {
            (m_CurViewType, m_LastViewType) = (ARENA, NONE);
            m_tglArena.Select(true, bForce: true);
        }

        m_lstSlotDataByArena.Clear();
        m_lstSlotDataByID.Clear();
        foreach (var (arena, artifacts) in dicArtifactTemplet.OrderBy(static pair => pair.Key))
        {
            var rows = artifacts.ConvertAll(static one => new ArtifactSlotData(false, one.artifactId, one.GetName(), one.GetDescFull()));
            m_lstSlotDataByArena.Add(new(true, arena, "", ""));
            m_lstSlotDataByArena.AddRange(rows);
            m_lstSlotDataByID.AddRange(rows);
        }

        m_lstSlotDataByID.Sort(static (left, right) => left.id.CompareTo(right.id));
        m_lbAll.Text = ZVCUtilString.DressArtifacts(
            ZVCUtilString.GetGuildArtifactTotalViewDesc(m_lstSlotDataByID.ConvertAll(static row => row.id))
        );
        RefreshUI(bResetScroll: true);
    }

    /// <summary>The next opening begins with the arenas again.</summary>
    public void Close() => (m_LastViewType, m_CurViewType) = (m_CurViewType, NONE);

    public void RefreshUI(bool bResetScroll)
    {
        m_lbAll.Object.SetActive(m_CurViewType == ALL);
        m_loop.Show(Rows.Count, bResetScroll);
        m_objNone.SetActive(Rows.Count == 0);
        if (bResetScroll)
        {
            PlayView();
        }
    }

    void OnChangedView(bool isOn, GUILD_ARTIFACT_STORAGE_VIEW_TYPE view)
    {
        if (isOn && m_CurViewType != m_LastViewType)
        {
            (m_LastViewType, m_CurViewType) = (m_CurViewType, view);
            RefreshUI(bResetScroll: true);
        }
    }

    /// <summary>The text that sums them up makes room for itself.</summary>
    void PlayView()
    {
        var change = (m_LastViewType, m_CurViewType) switch
        {
            (EACH or ARENA, ALL) => "EACH_TO_OPEN",
            (ALL, EACH or ARENA) => "OPEN_TO_EACH",
            (NONE, EACH or ARENA) => "OPEN_EACH",
            (NONE, ALL) => "OPEN",
            _ => null,
        };
        if (change is not null)
        {
            m_Animator.Play(Movement + change);
        }
    }

    /// <summary>A row: an artifact, or the arena whose artifacts follow, by its number.</summary>
    public sealed record ArtifactSlotData(bool bIsArenaNum, int id, string name, string desc);
}
