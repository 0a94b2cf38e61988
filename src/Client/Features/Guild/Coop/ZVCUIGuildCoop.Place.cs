using System.Numerics;
using static Veltrane.Client.ZVCGuildCoopManager;

namespace Veltrane.Client;

// The place behind the screen, what its pins tell, and the ways from there into the fights.
public sealed partial class ZVCUIGuildCoop
{
    const float CameraSeconds = 0.4f;

    ZVCAssetInstanceData? placeInstance;
    ZVCUIGuildCoopBack? m_ZVCUIGuildCoopBack;

    public override void OnCloseInstance()
    {
        base.OnCloseInstance();
        ZVCAssetResourceManager.CloseInstance(placeInstance);
        (placeInstance, m_ZVCUIGuildCoopBack) = (null, null);
    }

    public void RefreshArenaSlot(int arenaIdx) => m_ZVCUIGuildCoopBack?.RefreshArenaSlot(arenaIdx);

    public void RefreshBossSlot()
    {
        ShowBossName();
        m_ZVCUIGuildCoopBack?.RefreshBossSlot();
    }

    public void OnCloseInfoPopup()
    {
        if (m_ZVCUIGuildCoopBack is { } place)
        {
            place.Choose(0);
            MoveCamera(place, place.GetTargetPosition(0, bIsArena: true), zoomsIn: false);
        }
    }

    static void CloseInfoPopups()
    {
        ZVCPopupGuildCoopArenaInfo.CheckInstanceAndClose();
        ZVCPopupGuildCoopBossInfo.CheckInstanceAndClose();
    }

    static void OnStartArena(ZVMDungeonTempletBase templet, int arenaIdx)
    {
        if (!ZVCPacketHandlers.Check_ZVM_ERROR_CODE(CanStartArena(arenaIdx)))
        {
            return;
        }

        if (Operations.IsWarfareRunning)
        {
            Prompts.AskForGood("SI_DP_EPISODE_GIVE_UP_WARFARE", ZVCPacketSender.Send_ZVMPacket_WARFARE_GAME_GIVE_UP_REQ);
            return;
        }

        ZVCPopupGuildCoopArenaInfo.CheckInstanceAndClose();
        Scenes.Get_SCEN_DUNGEON_ATK_READY()?.SetDungeonInfo(templet, DeckContents.GUILD_COOP);
        Scenes.ScenChangeFade(ZVM_SCEN_ID.NSI_DUNGEON_ATK_READY);
    }

    static void OnStartBoss()
    {
        if (ZVCPacketHandlers.Check_ZVM_ERROR_CODE(CanStartBoss()) && Scenes.Get_ZVC_SCEN_RAID_READY() is { } ready)
        {
            ready.SetRaidUID(m_cGuildRaidTemplet?.stageId ?? 0);
            ready.SetGuildRaid(true);
            Scenes.ScenChangeFade(ZVM_SCEN_ID.NSI_RAID_READY);
        }
    }

    void MakePlace(GuildSeasonTemplet season)
    {
        m_ZVCUIGuildCoopBack = ZVCAssetResourceManager.OpenPart<ZVCUIGuildCoopBack>(
            new(season.SeasonBgPrefabName, season.SeasonBgPrefabName),
            ZVCUIManager.GetUIBaseRect(ZVCUIManager.eUIBaseRect.UIMidCanvas)!,
            out placeInstance
        );
        m_ZVCUIGuildCoopBack?.Init(season.SeasonId, OnClickArena, _ => OnClickBoss());
    }

    void ShowPlace()
    {
        m_ZVCUIGuildCoopBack?.SetData();
        m_ZVCUIGuildCoopBack?.SetEnableDrag(true);
    }

    void OnClickArena(GuildDungeonInfoTemplet templet)
    {
        ZVCPopupGuildCoopBossInfo.CheckInstanceAndClose();
        m_ArtifactPopup.Close();
        LookAt(templet.StageArenaIndex, isBoss: false);
        ZVCPopupGuildCoopArenaInfo.Instance?.Open(templet, OnStartArena);
    }

    void OnClickBoss()
    {
        if (m_cGuildRaidTemplet is { } boss)
        {
            ZVCPopupGuildCoopArenaInfo.CheckInstanceAndClose();
            m_ArtifactPopup.Close();
            LookAt(0, isBoss: true);
            ZVCPopupGuildCoopBossInfo.Instance?.Open(boss, OnStartBoss);
        }
    }

    void LookAt(int arenaIdx, bool isBoss)
    {
        if (m_ZVCUIGuildCoopBack is { } place)
        {
            place.Choose(arenaIdx, isBoss);
            MoveCamera(place, place.GetTargetPosition(arenaIdx, !isBoss), zoomsIn: true);
        }
    }

    void MoveCamera(ZVCUIGuildCoopBack place, Vector3 target, bool zoomsIn)
    {
        m_Animator.Play(zoomsIn ? "ZVM_UI_CONSORTIUM_COOP_FRONT_OUTRO" : "ZVM_UI_CONSORTIUM_COOP_FRONT_INTRO");
        place.SetEnableDrag(!zoomsIn);
        ZVCCamera.TrackingPos(
            CameraSeconds,
            zoomsIn ? target.X + place.m_fCameraXPosAddValue : target.X,
            target.Y,
            zoomsIn ? place.m_fCameraZPosZoomIn : place.m_fCameraZPosZoomOut
        );
    }
}
