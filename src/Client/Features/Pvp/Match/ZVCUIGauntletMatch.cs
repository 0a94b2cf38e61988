using static Veltrane.Client.ZVCUIGauntletMatch.ZVC_GAUNTLET_MATCH_STATE;
using static Veltrane.Model.ZVM_GAME_TYPE;

namespace Veltrane.Client;

/// <summary>The search for an opponent. Once there is one, both sides are shown for three seconds, and the battle begins.</summary>
[ScreenLayout("AB_UI_ZVM_UI_GAUNTLET", "ZVM_UI_GAUNTLET_MATCH", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed partial class ZVCUIGauntletMatch : SingleScreen<ZVCUIGauntletMatch>
{
    /// <summary>Seconds.</summary>
    const float VS_SHOW_TIME = 3;

    static byte m_sSelectDeckIndex;

    public GauntletVersusSide m_Side1P = null!;
    public GauntletVersusSide m_Side2P = null!;
    public ZVCUICharacterView m_Leader1P = null!;
    public ZVCUICharacterView m_Leader2P = null!;
    public List<SceneObject> m_lst2PSearching = [];

    /// <summary>All that shows the opponent.</summary>
    public List<SceneObject> m_lst2PInfo = [];
    public SceneObject m_objReady = null!;
    public SceneObject m_objVS = null!;
    public ZVCUIComStateButton m_csbtnCancel = null!;
    public Animator m_amtor2P = null!;
    public SceneObject m_objBGFallBack = null!;

    ZVC_GAUNTLET_MATCH_STATE m_ZVC_GAUNTLET_MATCH_STATE;
    ZVM_GAME_TYPE m_ZVM_GAME_TYPE = NGT_PVP_RANK;
    bool m_bVSShowTime;
    float m_fVSShowElapsedTime;

    public enum ZVC_GAUNTLET_MATCH_STATE
    {
        NGMS_NONE,
        NGMS_SEARCHING,
        NGMS_SEARCH_COMPLETE,
    }

    public override ZVCUIUpsideMenu.eMode eUpsideMenuMode => ZVCUIUpsideMenu.eMode.Disable;

    public override string MenuName => ZVCUtilString.GET_STRING_GAUNTLET;

    bool IsAsync => ZVMPVPManager.IsAsync(m_ZVM_GAME_TYPE);

    /// <summary>Takes an index among the squads for live matches.</summary>
    public static void SetDeckIndex(byte index) => m_sSelectDeckIndex = index;

    public ZVC_GAUNTLET_MATCH_STATE Get_ZVC_GAUNTLET_MATCH_STATE() => m_ZVC_GAUNTLET_MATCH_STATE;

    public bool GetVSShowTime() => m_bVSShowTime;

    /// <summary>The server knows of no search: closing sends no cancellation, and nothing begins by itself.</summary>
    public void ForgetSearch() => (m_ZVC_GAUNTLET_MATCH_STATE, m_bVSShowTime) = (NGMS_NONE, false);

    public void Open(ZVM_GAME_TYPE gameType)
    {
        (m_bVSShowTime, m_fVSShowElapsedTime, m_ZVM_GAME_TYPE) = (false, 0, gameType);
        m_ZVC_GAUNTLET_MATCH_STATE = IsAsync ? NGMS_SEARCH_COMPLETE : NGMS_SEARCHING;
        m_Side1P.m_objDemotionAlert.Hide();
        m_Side2P.m_objDemotionAlert.Hide();
        UpdateGroups();
        ShowOwnSide();
        m_objBGFallBack.SetActive(!GauntletFilm.IsOn);
        UIOpened();
        // Last: with another player waiting, the match is made at once.
        if (gameType == NGT_PVP_LEAGUE)
        {
            ZVCPacketSender.Send_ZVMPacket_LEAGUE_PVP_MATCH_REQ();
        }
        else if (!IsAsync)
        {
            ZVCPacketSender.Send_ZVMPacket_PVP_GAME_MATCH_REQ(m_sSelectDeckIndex, gameType);
        }
    }

    public override void CloseInternal()
    {
        base.CloseInternal();
        m_Side1P.m_CharacterView.CleanUp();
        m_Side2P.m_CharacterView.CleanUp();
        GauntletFilm.CleanUp();
        if (m_ZVC_GAUNTLET_MATCH_STATE == NGMS_SEARCHING)
        {
            Cancel();
        }
    }

    public override void OnBackButton()
    {
        if (m_ZVC_GAUNTLET_MATCH_STATE == NGMS_SEARCHING && !ZVMPopUpBox.IsOpenedWaitBox())
        {
            Cancel();
        }
    }

    protected override void InitUI()
    {
        (m_Side1P.m_CharacterView, m_Side2P.m_CharacterView, m_Side2P.IsOpponent) = (m_Leader1P, m_Leader2P, true);
        ZVCUtil.SetBindFunction(m_csbtnCancel, Cancel);
    }

    protected override void OnFrame()
    {
        if (!m_bVSShowTime)
        {
            return;
        }

        m_fVSShowElapsedTime += Time.Delta;
        if (m_fVSShowElapsedTime >= VS_SHOW_TIME)
        {
            (m_bVSShowTime, m_fVSShowElapsedTime) = (false, 0);
            ZVCScenManager.GetScenManager()?.ScenChangeFade(ZVM_SCEN_ID.NSI_GAME);
        }
    }

    void Cancel()
    {
        if (m_ZVM_GAME_TYPE == NGT_PVP_LEAGUE)
        {
            ZVCPacketSender.Send_ZVMPacket_LEAGUE_PVP_MATCH_CANCEL_REQ();
        }
        else
        {
            ZVCPacketSender.Send_ZVMPacket_PVP_GAME_MATCH_CANCEL_REQ();
        }
    }

    void UpdateGroups()
    {
        var isFound = m_ZVC_GAUNTLET_MATCH_STATE == NGMS_SEARCH_COMPLETE;
        m_objReady.SetActive(!isFound);
        m_lst2PSearching.ForEach(part => part.SetActive(!isFound));
        m_objVS.SetActive(isFound);
        m_lst2PInfo.ForEach(part => part.SetActive(isFound));
    }

    void BeginCountdown() => (m_bVSShowTime, m_fVSShowElapsedTime) = (true, 0);
}
