using System.Numerics;

namespace Veltrane.Client;

/// <summary>The place in which a season is fought, with a pin on each arena and on the boss. The camera moves over it as it is dragged.</summary>
public sealed class ZVCUIGuildCoopBack : Component, IDrag
{
    /// <summary>The place follows the hand by this much, and comes to rest a second later.</summary>
    const float DragFactor = -10;

    readonly Dictionary<int, ZVCUIGuildCoopArena> m_dicArena = [];

    /// <summary>In the order of the arenas.</summary>
    public List<ZVCUIGuildCoopArena> m_lstArenaPin = [];

    public ZVCUIGuildCoopBoss? m_RaidPin;

    /// <summary>How far to the right of a chosen pin the camera looks: its panel covers that side.</summary>
    public float m_fCameraXPosAddValue = 150;

    public float m_fCameraZPosZoomIn = -300;
    public float m_fCameraZPosZoomOut = -676;

    /// <summary>How far the camera may be dragged from the middle.</summary>
    public Vector2 m_vCameraMoveRange;

    public bool m_bEnableDrag = true;

    public void Init(int seasonID, Action<GuildDungeonInfoTemplet> onClickArena, Action<int> onClickBoss)
    {
        if (GuildSeasonTemplet.Find(seasonID) is not { } season)
        {
            Log.Error($"GuildSeasonTepmlet is null - id : {seasonID}");
            return;
        }

        if (season.GetCurrentSession(ServiceTime.Recent).SessionId == 0)
        {
            Log.Error($"SessionData is null - SeasonId : {seasonID}, curTime : {ServiceTime.Recent}");
            return;
        }

        Object.AnchoredPosition = Vector2.Zero;
        m_lstArenaPin.ForEach(pin => pin.InitUI(onClickArena));
        m_RaidPin?.InitUI(onClickBoss);
        ShowArenas();
        Object.Hide();
    }

    public void SetData()
    {
        ShowArenas();
        RefreshBossSlot();
        ZVCCamera.SetPos(0, 0, m_fCameraZPosZoomOut, bTrackingStop: true, bForce: true);
        Object.Show();
    }

    /// <summary>Where the camera looks for a pin, from above the whole place; the middle for an arena that is not there.</summary>
    public Vector3 GetTargetPosition(int arenaIdx, bool bIsArena)
    {
        var pin = bIsArena ? m_dicArena.GetValueOrDefault(arenaIdx)?.Object : m_RaidPin?.Object;
        return (pin?.Position ?? Vector3.Zero) with { Z = m_fCameraZPosZoomOut };
    }

    /// <summary>Marks the pin whose panel is open.</summary>
    public void Choose(int arenaIdx, bool isBoss = false)
    {
        foreach (var (index, pin) in m_dicArena)
        {
            pin.m_btn.Select(index == arenaIdx);
        }

        m_RaidPin?.m_btn?.Select(isBoss);
    }

    public void RefreshArenaSlot(int idx) => m_dicArena.GetValueOrDefault(idx)?.Refresh();

    /// <summary>Draws the boss anew, since the next one may have come.</summary>
    public void RefreshBossSlot() => m_RaidPin?.SetData(ZVCGuildCoopManager.m_cGuildRaidTemplet);

    public void SetEnableDrag(bool bSet) => m_bEnableDrag = bSet;

    public void OnDrag(PointerEventData eventData)
    {
        if (m_bEnableDrag)
        {
            var now = new Vector2(ZVCCamera.GetPosNowX(), ZVCCamera.GetPosNowY());
            var wanted = Vector2.Clamp(now + (eventData.Delta * DragFactor), -m_vCameraMoveRange, m_vCameraMoveRange);
            ZVCCamera.TrackingPos(1, wanted.X, wanted.Y, ZVCCamera.GetPosNowZ());
        }
    }

    /// <summary>Says over a pin who is at it, and hides where nobody is.</summary>
    internal static void ShowFighter(SceneObject marker, Label name, long userUid)
    {
        // The list of fighters can come after the first news of them.
        var fighter =
            ZVCGuildCoopManager.GetGuildMemberInfo().Find(member => member.profile.userUid == userUid)?.profile
            ?? ZVCGuildManager.FindMember(userUid)?.commonProfile;
        marker.SetActive(fighter is not null);
        name.Text = fighter is null ? "" : ZVCStringTable.GetString("SI_DP_CONSORTIUM_SESSION_ATTACK_ING_USER_INFO", fighter.nickname);
    }

    void ShowArenas()
    {
        m_dicArena.Clear();
        foreach (var (i, pin) in m_lstArenaPin.Index())
        {
            var stage = ZVCGuildCoopManager.m_dicGuildDungeonInfoTemplet.GetValueOrDefault(i + 1);
            pin.SetData(stage);
            if (stage is not null)
            {
                m_dicArena.Add(stage.StageArenaIndex, pin);
            }
        }
    }
}
