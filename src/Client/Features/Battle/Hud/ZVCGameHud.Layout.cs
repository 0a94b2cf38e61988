namespace Veltrane.Client;

// Finding the HUD's objects. They are looked up by name alone, so that the layout may group them as it likes.
public partial class ZVCGameHud
{
    SceneObject? m_root;
    SceneObject? m_NUF_GAME_HUD;

    /// <summary>Where the widgets of single battles hang.</summary>
    SceneObject? m_widgets;
    SceneObject? m_NUF_GAME_HUD_UI_HIDE;
    SceneObject? m_NUF_GAME_HUD_UI_UNHIDE;

    public virtual void InitUI(SceneObject root)
    {
        Log.Info("[GAME_HUD] FIND NUF_GAME_HUD");
        m_root = root;
        m_NUF_GAME_HUD = Find("NUF_GAME_HUD");
        m_widgets = Find("Widgets");
        InitUI_QuickCam();
        InitUI_NetworkStrength();
        InitUI_GameSpeed();
        InitUI_HideUI();
        InitUI_Practice();
        InitUI_TeamDeck();
        InitUI_AutoRespawn();
        InitUI_AutoSkill();
        InitUI_MessageAlertTimeover();
        InitUI_Pause();
        InitUI_HudTop();
        InitUI_Repeat();
        InitUI_Multiply();
        InitUI_Operator();
        InitUI_Replay();
        InitUI_Observer();
        InitUI_LeaguePvp();
        ResetViews();
        InitUI_Finalize();
    }

    protected virtual void InitUI_Finalize() { }

    /// <summary>The objects are the same from battle to battle: what a replay has changed is put back.</summary>
    protected virtual void InitUI_Replay()
    {
        Find("UI_HUD_REPLAY")?.Hide();
        Find("NUF_GAME_HUD_UI_HIDE_USERNICKNAME")?.Hide();
    }

    protected virtual void InitUI_Observer() => Find("NUF_GAME_HUD_OBSERVER_CHANGE_TEAM")?.Hide();

    protected virtual void InitUI_HideUI()
    {
        m_NUF_GAME_HUD_UI_HIDE = BindClick("NUF_GAME_HUD_UI_HIDE", HUD_HIDE)?.Object;
        m_NUF_GAME_HUD_UI_UNHIDE = BindClick("NUF_GAME_HUD_UI_UNHIDE", HUD_UNHIDE)?.Object;

        // The last battle may have ended with its HUD hidden.
        m_NUF_GAME_HUD?.Show();
        ShowWholeHud(true);
    }

    protected virtual void InitUI_Practice()
    {
        m_GameHudPractice = Find<ZVCGameHudPractice>("NUF_GAME_HUD_PRACTICE");
        m_GameHudPractice?.Init(this);
    }

    protected SceneObject? Find(string name) => m_root?.FindDeep(name);

    protected T? Find<T>(string name)
        where T : Component => Find(name)?.GetComponent<T>();

    protected ZVCUIComStateButton? BindClick(string name, Action call)
    {
        var button = Find<ZVCUIComStateButton>(name);
        ZVCUtil.SetButtonClickDelegate(button, call);
        return button;
    }

    /// <summary>Binds a button that reacts to the press and does not wait for the release.</summary>
    protected ZVCUIComStateButton? BindPress(string name, Action<PointerEventData> call)
    {
        var button = Find<ZVCUIComStateButton>(name);
        button?.PointerDown.RemoveAll();
        button?.PointerDown.Add(call);
        return button;
    }

    SceneObject? FindHidden(string name)
    {
        var found = Find(name);
        found?.Hide();
        return found;
    }
}
