namespace Veltrane.Client;

/// <summary>What the two players of a match say to each other: the player's own on the left.</summary>
public sealed class ZVCGameHudEmoticon : Component
{
    ZVCAssetInstanceData? m_cZVCAssetInstanceDataPopup;
    ZVCPopupInGameEmoticon? m_ZVCPopupInGameEmoticon;

    public ZVCUIComStateButton m_csbtnEmoticonSelectPopupOpen = null!;
    public SceneObject m_objEmoticonBlockOff = null!;
    public SceneObject m_objEmoticonBlockOn = null!;
    public EmoticonSide m_Left = null!;
    public EmoticonSide m_Right = null!;

    /// <summary>None outside of a match.</summary>
    public static ZVCGameHudEmoticon? Current =>
        ZVC_SCEN_GAME.Current is null ? null : BattleStage.Game?.GetGameHud().GetZVCGameHudEmoticon();

    public bool IsZVCPopupInGameEmoticonOpen => m_ZVCPopupInGameEmoticon is { IsOpen: true };

    static long MyUID => ZVCScenManager.CurrentUserData()?.m_UserUID ?? 0;

    public void SetUI(ZVMGameData? cZVMGameData)
    {
        Object.SetActive(cZVMGameData is not null);
        if (cZVMGameData is null)
        {
            return;
        }

        SetBlockUI();
        foreach (var team in (ReadOnlySpan<ZVMGameTeamData>)[cZVMGameData.m_ZVMGameTeamDataA, cZVMGameData.m_ZVMGameTeamDataB])
        {
            team.m_emoticonPreset?.animationList.ForEach(SideOf(cZVMGameData, team).PreLoadEmoticonAni);
        }

        // Spectators have nothing to say.
        m_csbtnEmoticonSelectPopupOpen.Object.SetActive(!ZVCReplayMgr.IsPlayingReplay() && cZVMGameData.GetTeamData(MyUID) is not null);
    }

    public void SetBlockUI() => SetBlockUI(ZVCScenManager.GetScenManager()?.GetGameOptionData() is { UseEmoticonBlock: true });

    public void SetBlockUI(bool bBlock)
    {
        m_objEmoticonBlockOn.SetActive(bBlock);
        m_objEmoticonBlockOff.SetActive(!bBlock);
    }

    public void OnClickOpenEmoticonSelectPopup()
    {
        if (!ZVCReplayMgr.IsPlayingReplay() && BattleStage.Game?.GetGameData()?.GetTeamData(MyUID)?.m_emoticonPreset is { } preset)
        {
            (m_ZVCPopupInGameEmoticon ??= LoadPopup())?.Open(preset.animationList, preset.textList);
        }
    }

    public void ClosePopup()
    {
        if (IsZVCPopupInGameEmoticonOpen)
        {
            m_ZVCPopupInGameEmoticon?.Close();
        }
    }

    public void OnRecv(ZVMPacket_GAME_EMOTICON_NOT cPacket)
    {
        if (
            BattleStage.Game?.GetGameData() is { } game
            && game.GetTeamData(cPacket.senderUserUID) is { m_emoticonPreset: { } preset } sender
            && (preset.textList.Contains(cPacket.emoticonID) || preset.animationList.Contains(cPacket.emoticonID))
            && ZVMEmoticonTemplet.Find(cPacket.emoticonID) is { } emoticon
        )
        {
            SideOf(game, sender).Play(emoticon);
        }
    }

    public void Clear()
    {
        ClosePopup();
        ZVCAssetResourceManager.CloseInstance(m_cZVCAssetInstanceDataPopup);
        (m_cZVCAssetInstanceDataPopup, m_ZVCPopupInGameEmoticon) = (null, null);
        m_Left.Clear();
        m_Right.Clear();
    }

    protected override void OnCreated() => ZVCUtil.SetButtonClickDelegate(m_csbtnEmoticonSelectPopupOpen, OnClickOpenEmoticonSelectPopup);

    protected override void OnFrame()
    {
        if (BattleStage.IsPowerSaving)
        {
            return;
        }

        if (ZVCInputManager.CheckHotKeyEvent(InGamehotkeyEventType.Emoticon))
        {
            TogglePopup();
            ZVCInputManager.ConsumeHotKeyEvent(InGamehotkeyEventType.Emoticon);
        }

        if (ZVCInputManager.CheckHotKeyEvent(HotkeyEventType.ShowHotkey))
        {
            ZVCUIComHotkeyDisplay.OpenInstance(m_csbtnEmoticonSelectPopupOpen.Object, InGamehotkeyEventType.Emoticon);
        }
    }

    /// <summary>By the side that is viewed, not by the player: an observer is neither of the two.</summary>
    EmoticonSide SideOf(ZVMGameData game, ZVMGameTeamData team) =>
        BattleStage.Game is { } client && game.GetTeamData(client.m_MyTeam) == team ? m_Left : m_Right;

    void TogglePopup()
    {
        if (IsZVCPopupInGameEmoticonOpen)
        {
            ClosePopup();
        }
        else
        {
            OnClickOpenEmoticonSelectPopup();
        }
    }

    ZVCPopupInGameEmoticon? LoadPopup()
    {
        m_cZVCAssetInstanceDataPopup ??= ZVCAssetResourceManager.OpenInstance<Layout>("AB_UI_ZVM_UI_EMOTICON", "ZVM_UI_EMOTICON");
        if (m_cZVCAssetInstanceDataPopup?.m_Instant?.GetComponent<ZVCPopupInGameEmoticon>() is not { } popup)
        {
            Log.Error("ZVCPopupInGameEmoticon load fail!");
            return null;
        }

        popup.Object.SetParent(ZVCUIManager.rectFrontCanvas, keepWorld: false);
        popup.Object.FillParent();
        popup.Init();
        return popup;
    }
}
