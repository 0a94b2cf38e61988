using static Veltrane.Client.ZVCUIComVideoPlayer;

namespace Veltrane.Client;

/// <summary>The map of the branches. From home one gets there through a short film, which can be skipped once the map has been seen.</summary>
public sealed partial class ZVC_SCEN_WORLDMAP() : ScreenScene<ZVCUIWorldMap>(ZVM_SCEN_ID.NSI_WORLDMAP)
{
    const float MOVIE_PLAY_SPEED = 1.5f;
    const string SeenKey = "WORLDMAP_LOADING_SKIP";

    bool m_bShowIntro;
    bool m_bWaitingMovie;
    bool m_bReserveOpenEventList;
    bool m_bReservedDiveReverseAni;
    int m_introSoundUID;

    static ZVCScenManager Manager => ZVCScenManager.GetScenManager()!;

    static ZVMUserData? User => ZVCScenManager.CurrentUserData();

    /// <summary>The next visit begins with the film.</summary>
    public void SetShowIntro() => m_bShowIntro = true;

    public void SetReserveOpenEventList() => m_bReserveOpenEventList = true;

    /// <summary>The next visit begins with what this raid has brought; 0 for none.</summary>
    public long FallenRaid { get; set; }

    /// <summary>The next visit begins as if the player surfaced from a dive.</summary>
    public void SetReservedDiveReverseAni(bool bSet) => m_bReservedDiveReverseAni = bSet;

    /// <summary>From a dive or the palace back to the map, which rises into view.</summary>
    public static void Surface()
    {
        Manager.Get_ZVC_SCEN_WORLDMAP()?.SetReservedDiveReverseAni(true);
        Manager.ScenChangeFade(ZVM_SCEN_ID.NSI_WORLDMAP);
    }

    public override void ScenDataReq()
    {
        base.ScenDataReq();
        if (User?.m_WorldmapData.CheckIfHaveSpecificEvent(ZVM_WORLDMAP_EVENT_TYPE.WET_RAID) == true)
        {
            ZVCPacketSender.Send_ZVMPacket_MY_RAID_LIST_REQ();
        }
        else
        {
            base.ScenDataReqWaitUpdate();
        }
    }

    /// <summary>The list of raids ends the wait. With the connection it is lost; the next join then starts the scene anew.</summary>
    public override void ScenDataReqWaitUpdate()
    {
        if (!Manager.GetConnectGame().IsConnected)
        {
            base.ScenDataReqWaitUpdate();
        }
    }

    public override void ScenLoadUIStart()
    {
        base.ScenLoadUIStart();
        if (m_bShowIntro)
        {
            PlayIntro();
        }
    }

    public override void ScenLoadUIComplete()
    {
        base.ScenLoadUIComplete();
        if (ZVCUIWorldMap.LoadedInstance is null)
        {
            Log.Error("Error - ZVC_SCEN_WORLDMAP.ScenLoadComplete() : UI Load Failed!");
        }
    }

    public override void ScenLoadUpdate()
    {
        if (!ZVCAssetResourceManager.IsLoadEnd())
        {
            return;
        }

        var canSkip = StoredSettings.Store.GetInt(SeenKey, 0) == 1;
        if (!m_bWaitingMovie)
        {
            StoredSettings.Store.SetInt(SeenKey, 1);
            ScenLoadLastStart();
        }
        else if (Input.IsAnyPressed)
        {
            Log.Debug("TrySkip");
            ZVCSoundManager.StopSound(m_introSoundUID);
            m_bWaitingMovie = !canSkip;
        }
    }

    public override void ScenLoadComplete()
    {
        base.ScenLoadComplete();
        if (m_bShowIntro)
        {
            ZVCCamera.GetSubUICameraVideoPlayer()?.Stop();
        }

        m_bShowIntro = false;
    }

    public override void ScenStart()
    {
        base.ScenStart();
        ModeDoor.PassBy(ZVM_SCEN_ID.NSI_WORLDMAP);
        OpenWorldMap();
        ZVCCamera.GetCamera()?.Orthographic = false;
    }

    public void OpenWorldMap()
    {
        ZVCUIWorldMap.LoadedInstance?.Open(m_bReservedDiveReverseAni);
        if (m_bReserveOpenEventList)
        {
            ZVCUIWorldMap.OpenedInstance?.OpenEventList();
        }

        if (FallenRaid != 0)
        {
            ZVCUIWorldMap.OpenedInstance?.SelectRaid(FallenRaid);
        }

        FallenRaid = 0;
        (m_bWaitingCompleteAck, m_bReserveOpenEventList, m_bReservedDiveReverseAni) = (false, false, false);
    }

    public override void DoAfterLogout()
    {
        ZVCUIWorldMap.ForgetWarning();
        (m_bReservedDiveReverseAni, FallenRaid) = (false, 0);
    }

    /// <summary>The raids for which the scene waits were refused.</summary>
    public void LeaveUnlessOpen()
    {
        if (Get_ZVC_SCEN_STATE() == ZVC_SCEN_STATE.NSS_DATA_REQ_WAIT)
        {
            Manager.AbandonScenChange(ZVM_SCEN_ID.NSI_HOME);
        }
    }

    public override void CatchUp() => ProcessReLogin();

    /// <summary>The player's record is a new one, so the map is made anew; a lesson goes on with what it has.</summary>
    public void ProcessReLogin()
    {
        // The reply was lost with the old connection.
        m_bWaitingCompleteAck = false;
        if (!ZVCGameEventManager.IsEventPlaying())
        {
            Manager.ScenChangeFade(ZVM_SCEN_ID.NSI_WORLDMAP);
        }
    }

    /// <summary>0 and 0: the dives that are always there.</summary>
    public static void OpenDiveSearch(int cityID = 0, int eventDiveID = 0)
    {
        Manager.Get_ZVC_SCEN_DIVE_READY()?.SetTargetEventID(cityID, eventDiveID);
        Manager.ScenChangeFade(ZVM_SCEN_ID.NSI_DIVE_READY);
    }

    public static void OpenShadowPalace() => Manager.ScenChangeFade(ZVM_SCEN_ID.NSI_SHADOW_PALACE);

    public static SceneObject? GetCityRect(int cityID) => ZVCUIWorldMap.LoadedInstance?.GetPinRect(cityID);

    void PlayIntro()
    {
        m_bWaitingMovie = false;
        if (ZVCCamera.GetSubUICameraVideoPlayer() is not { } video)
        {
            return;
        }

        m_bWaitingMovie = true;
        video.renderMode = VideoRenderMode.CameraNearPlane;
        video.SetPlaybackSpeed(MOVIE_PLAY_SPEED);
        video.Play("Worldmap_Intro.mp4", bLoop: false, bPlaySound: false, VideoPlayMessageCallback);
        m_introSoundUID = ZVCSoundManager.PlaySound("FX_UI_WORLDMAP_INTRO", 1, 0, 0);
    }

    void VideoPlayMessageCallback(eVideoMessage message)
    {
        Log.Debug($"Worldmap Video Callback : {message}");
        m_bWaitingMovie &= message == eVideoMessage.PlayBegin;
    }
}
