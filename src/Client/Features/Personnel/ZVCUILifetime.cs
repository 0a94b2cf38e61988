/*
 * Leads the player through the signing as a chain of callbacks. Open plays the opening scene and
 * then ShowPaper lays out the contract; the end of the drag brings OnEndDrag, which puts the stamp
 * down and sends the request, or for a replay goes straight to PlayAni. While the request is
 * pending the player cannot leave, and PlayAni or Unseal ends that wait. When the contract's
 * animation is over, EndAni plays the closing scene and EndCutScene closes the screen. The steps
 * share m_targetUnit, which has to stay set until the closing scene has been chosen.
 */
namespace Veltrane.Client;

/// <summary>The signing of a lifetime contract: a scene, the paper that the player seals, and a scene again.</summary>
[ScreenLayout(ZVCUIPersonnel.ASSET_BUNDLE_NAME, "ZVM_UI_PERSONNEL_LIFETIME_CONTRACT", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUILifetime : SingleScreen<ZVCUILifetime>
{
    /// <summary>
    /// Null while the screen is closed. ShowPaper and OnEndDrag check it, so a callback that comes
    /// after closing does nothing.
    /// </summary>
    ZVMUnitData? m_targetUnit;
    bool m_replay;

    /// <summary>Until the stamp is down the player can still leave.</summary>
    bool m_bUpside;

    public Image m_background = null!;
    public ZVCUICharacterView m_charView = null!;
    public ZVCUILifetimeContract m_contract = null!;
    public SceneObject m_FX_UI_CONTRACT_PAPER = null!;
    public SceneObject m_FX_UI_CONTRACT_STAMP = null!;
    public SceneObject m_FX_UI_CONTRACT_NAME = null!;
    public SceneObject m_FX_UI_CONTRACT_CONGRATUALTE = null!;
    public SceneObject m_FX_UI_CONTRACT_COMPLETE = null!;

    public override string MenuName => ZVCStringTable.GetString("SI_DP_LIFETIME");

    /// <summary>
    /// Computed from m_bUpside, so whoever changes the flag on an open screen calls
    /// UpdateUpsideMenu afterwards, as OnEndDrag and Unseal do.
    /// </summary>
    public override ZVCUIUpsideMenu.eMode eUpsideMenuMode => m_bUpside ? base.eUpsideMenuMode : ZVCUIUpsideMenu.eMode.Disable;

    public override bool IgnoreBackButtonWhenOpen => !m_bUpside;

    /// <param name="replay">For a unit that has signed already: nothing is sent.</param>
    public void Open(ZVMUnitData? unit, bool replay)
    {
        if (unit is null)
        {
            return;
        }

        ZVCUIVoiceManager.StopVoice();
        (m_targetUnit, m_replay, m_bUpside) = (unit, replay, true);
        // Needs m_targetUnit, as NameOf does below, so the fields are assigned first.
        SetBackground();
        // CloseInternal leaves the effects as they are, so a signing that was broken off could
        // otherwise show its stamp or paper again.
        HideEffects();
        m_contract.Object.Hide();
        Object.Show();
        UIOpened();
        PlayCutScene(NameOf(static skin => skin.m_CutsceneLifetime_start, static record => record.m_CutsceneLifetime_Start), ShowPaper);
    }

    /// <summary>Celebrates the contract that has been made.</summary>
    public void PlayAni()
    {
        m_FX_UI_CONTRACT_NAME.Show();
        m_FX_UI_CONTRACT_CONGRATUALTE.Show();
        // Being active also marks the celebration as begun: RefreshUIForReconnect then leaves the
        // screen alone.
        m_FX_UI_CONTRACT_COMPLETE.Show();
        m_contract.PlayAni();
    }

    /// <summary>After a refusal: the stamp is lifted, and the player may leave.</summary>
    public void Unseal()
    {
        m_bUpside = true;
        UpdateUpsideMenu();
        // Hides the stamp and fills in the contract again, so the player can drag once more.
        ShowPaper();
    }

    /// <summary>The request or its reply may have been lost; the new record tells which.</summary>
    public void RefreshUIForReconnect()
    {
        // Only a stamp without the completion effect means that an answer is still awaited. Before
        // the stamp nothing has been sent, and after PlayAni the outcome is known.
        if (!m_FX_UI_CONTRACT_STAMP.ActiveSelf || m_FX_UI_CONTRACT_COMPLETE.ActiveSelf)
        {
            return;
        }

        // Looks the unit up again by its UID instead of reading m_targetUnit, which may predate
        // the reconnection. A unit that is not found counts as unsigned.
        if (Holdings.Unit(m_targetUnit?.m_UnitUID ?? 0) is { isPermanentContract: true })
        {
            PlayAni();
        }
        else
        {
            Unseal();
        }
    }

    public override void CloseInternal()
    {
        m_charView.CleanUp();
        m_targetUnit = null;
        Object.Hide();
        ZVCSoundManager.PlayScenMusic();
    }

    protected override void InitUI()
    {
        m_charView.Init();
        m_contract.Init(OnEndDrag, EndAni);
    }

    /// <summary>
    /// Calls the next step at once if there is no scene name or no player, so a unit without scenes
    /// still gets its contract and its closing.
    /// </summary>
    static void PlayCutScene(string name, ZVCUICutScenPlayer.CutScenCallBack then)
    {
        if (name.Length > 0 && ZVCUICutScenPlayer.Instance is { } player)
        {
            player.LoadAndPlay(name, 0, then);
        }
        else
        {
            then();
        }
    }

    /// <summary>A skin may have scenes and a background of its own.</summary>
    string NameOf(Func<ZVMSkinTemplet, string> ofSkin, Func<ZVMCollectionUnitTemplet, string?> ofUnit) =>
        ZVMSkinManager.GetSkinTemplet(m_targetUnit?.m_SkinID ?? 0) is { } skin && ofSkin(skin) is { Length: > 0 } name ? name
        : ZVCCollectionManager.GetUnitTemplet(m_targetUnit?.m_UnitID ?? 0) is { } record ? ofUnit(record) ?? ""
        : "";

    /// <summary>
    /// A place from StoryPlaces for this unit and skin comes first; the office picture is the
    /// fallback.
    /// </summary>
    void SetBackground()
    {
        var place = StoryPlaces.Of(m_targetUnit?.m_UnitID ?? 0, m_targetUnit?.m_SkinID ?? 0);
        m_background.Sprite = place ?? ZVCResourceUtility.GetOrLoadAssetResource<Sprite>("ab_ui_rooms", "PERSONNEL");
    }

    void ShowPaper()
    {
        if (m_targetUnit is { } unit)
        {
            // The illustration brings its own background only without a skin, that is, with skin
            // ID 0.
            m_charView.SetCharacterIllust(unit, bAsync: false, bEnableBackground: unit.m_SkinID == 0);
            m_contract.Object.Show();
            m_contract.SetData(unit);
            m_FX_UI_CONTRACT_STAMP.Hide();
            m_FX_UI_CONTRACT_PAPER.Show();
        }
    }

    void OnEndDrag()
    {
        if (m_targetUnit is null)
        {
            return;
        }

        // Set before UpdateUpsideMenu, which would otherwise still see the mode that lets the
        // player leave.
        m_bUpside = false;
        m_FX_UI_CONTRACT_STAMP.Show();
        UpdateUpsideMenu();
        if (m_replay)
        {
            PlayAni();
        }
        else
        {
            ZVCPacketSender.Send_ZVMPacket_CONTRACT_PERMANENTLY_REQ(m_targetUnit.m_UnitUID);
        }
    }

    void EndAni()
    {
        HideEffects();
        m_contract.Object.Hide();
        ZVCUIVoiceManager.PlayVoice(VOICE_TYPE.VT_LIFETIME_COMPLETE, m_targetUnit);
        // NameOf reads m_targetUnit here, so Close, which clears it, has to wait for EndCutScene.
        // A skin whose scene name is empty falls back to the unit's record, and without a record
        // the name is empty and the scene is skipped.
        PlayCutScene(NameOf(static skin => skin.m_CutsceneLifetime_end, static record => record.m_CutsceneLifetime_End), EndCutScene);
    }

    void EndCutScene()
    {
        Close();
        // The completion line started in EndAni may still be speaking, above all when there was no
        // closing scene.
        ZVCSoundManager.StopAllSound(SOUND_TRACK.VOICE);
    }

    void HideEffects()
    {
        m_FX_UI_CONTRACT_PAPER.Hide();
        m_FX_UI_CONTRACT_STAMP.Hide();
        m_FX_UI_CONTRACT_NAME.Hide();
        m_FX_UI_CONTRACT_CONGRATUALTE.Hide();
        m_FX_UI_CONTRACT_COMPLETE.Hide();
    }
}
