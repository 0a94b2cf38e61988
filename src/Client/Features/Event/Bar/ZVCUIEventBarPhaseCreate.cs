/*
 * Runs the mixing page. SetData resets it for an event and hands the menu four callbacks, through
 * which a choice, an animation, a finished drink or a refusal comes back here. A choice goes to
 * OnSelectMenu, which starts a coroutine that swaps the result picture under an effect. The fields
 * changing and next describe that swap, so it can be stopped or finished early from outside. Init
 * has to run before the page is used, and Close stops the swap and cleans up the bartender's
 * figure.
 */
using System.Collections;
using static Veltrane.Client.ZVCASUIUnitIllust;

namespace Veltrane.Client;

/// <summary>Behind the counter: the bartender mixes what the player chooses from the menu.</summary>
public sealed class ZVCUIEventBarPhaseCreate : Component
{
    public ZVCUIEventBarCreateMenu m_eventBarCreateMenu = null!;

    /// <summary>The drink that would come of the choice, or the picture for none.</summary>
    public Image m_imgCocktailResult = null!;
    public ZVCUIComStateButton m_csbtnCockTailResult = null!;
    public Sprite m_spriteCocktailNone = null!;

    /// <summary>Covers the picture in the middle of its movement, which is when it changes.</summary>
    public Animator m_aniCocktailFx = null!;
    public SceneObject m_objCreateFx = null!;
    public ZVCComSoundPlayer? m_CreateFxSoundPlayer;
    public ZVCUICharacterView m_bartender = null!;
    public ZVCUIComRandomVoicePlayer? m_introVoice;
    public ZVCUIComRandomVoicePlayer? m_todayCocktailVoice;
    public ZVCUIComRandomVoicePlayer? m_createVoice;
    public SpeechBox m_script = null!;
    public Label m_lbUnitName = null!;
    public int m_bartenderID;

    int m_iEventID;

    /// <summary>0: none.</summary>
    int m_iResultCocktailID;

    /// <summary>The bartender greets as soon as she is in view.</summary>
    bool m_showScript;
    /// <summary>
    /// Null when no swap is running. OnDeactivated relies on this to tell a swap that was cut short
    /// from one that has finished.
    /// </summary>
    Routine? changing;
    /// <summary>
    /// The picture the current swap ends on, kept outside the coroutine so that OnDeactivated can
    /// still put it up.
    /// </summary>
    Sprite? next;

    public void Init()
    {
        m_eventBarCreateMenu.Init();
        m_script.Init();
        m_bartender.Init();
        // Clearing first keeps a second Init from adding Explain twice, but it also drops handlers
        // that others have added to this button.
        m_csbtnCockTailResult.PointerDown.RemoveAll();
        m_csbtnCockTailResult.PointerDown.Add(Explain);
    }

    public void SetData(int eventID)
    {
        m_iEventID = eventID;
        m_bartender.SetCharacterIllust(m_bartenderID, bEnableBackground: false);
        OnChangeAnimation(eAnimation.UNIT_IDLE);
        m_lbUnitName.Text = ZVMUnitTempletBase.Find(m_bartenderID)?.GetUnitName() ?? "";
        // Has to come before the picture is reset, or a swap still running would later put its
        // drink over the empty picture.
        StopChange();
        m_objCreateFx.Hide();
        m_imgCocktailResult.Sprite = m_spriteCocktailNone;
        // With 0 here, OnSelectMenu takes the next drink as a new choice, even if it is the one
        // shown before the reset.
        m_iResultCocktailID = 0;
        m_script.Hide();
        m_showScript = true;
        m_eventBarCreateMenu.Open(eventID, m_bartenderID, new(OnSelectMenu, OnChangeAnimation, OnCreateCocktail, OnCreateRefuse));
    }

    /// <summary>
    /// In Step2 only the menu is refreshed, so the chosen drink and its picture stay. In any other
    /// step the whole page starts over, greeting included.
    /// </summary>
    public void Refresh()
    {
        if (m_eventBarCreateMenu.CurrentStep == ZVCUIEventBarCreateMenu.Step.Step2)
        {
            m_eventBarCreateMenu.Refresh();
        }
        else
        {
            SetData(m_iEventID);
        }
    }

    public void Close()
    {
        StopChange();
        m_eventBarCreateMenu.Close();
        m_bartender.CleanUp();
        m_script.Hide();
    }

    public void ActivateCreateFx()
    {
        // Hiding first makes Show a fresh activation, even if the effect is still on from the last
        // drink.
        m_objCreateFx.Hide();
        m_objCreateFx.Show();
        m_CreateFxSoundPlayer?.Play();
    }

    protected override void OnFrame()
    {
        if (m_showScript)
        {
            m_showScript = false;
            m_script.Say(ZVCUtilString.GET_STRING_RIRADAZ_BARTENDER_HELLO);
            m_introVoice?.PlayRandomVoice();
        }
    }

    protected override void OnDeactivated()
    {
        // Finishes a swap that is cut short. m_iResultCocktailID already holds the new drink, so
        // choosing it again would return early in OnSelectMenu and the old picture would stay.
        if (changing is not null)
        {
            StopChange();
            m_imgCocktailResult.Sprite = next;
        }
    }

    void OnSelectMenu(int cocktailID)
    {
        // Choosing the same drink again must not replay the effect or the voice. After a reset
        // this also covers a choice of 0.
        if (cocktailID == m_iResultCocktailID)
        {
            return;
        }

        StopChange();
        m_iResultCocktailID = cocktailID;
        var picture = cocktailID == 0 ? null : ZVCResourceUtility.GetOrLoadMiscItemIcon(ZVMItemMiscTemplet.Find(cocktailID));
        // Both a cleared choice (0) and a drink without an icon end on the empty picture.
        next = picture ?? m_spriteCocktailNone;
        changing = StartRoutine(ChangePicture(next));
        // The test for 0 keeps the voice silent when the choice is cleared, even if the daily id
        // is 0 as well.
        if (cocktailID != 0 && cocktailID == ZVCEventBarManager.DailyCocktailItemID)
        {
            m_todayCocktailVoice?.PlayRandomVoice();
        }
    }

    void OnChangeAnimation(eAnimation animation) => m_bartender.SetAnimation(animation, loop: false);

    void OnCreateCocktail() => m_createVoice?.PlayRandomVoice();

    void OnCreateRefuse() => m_script.Say(ZVCUtilString.GET_STRING_RIRADAZ_BARTENDER_REJECT);

    void Explain(PointerEventData press)
    {
        if (ZVMItemMiscTemplet.Find(m_iResultCocktailID) is not null)
        {
            var drink = ZVCUISlot.SlotData.MakeMiscItemData(m_iResultCocktailID, Holdings.Count(m_iResultCocktailID));
            ZVCUITooltip.Instance?.Open(drink, press.Position);
        }
    }

    /// <summary>
    /// Hides the effect too, because a stopped coroutine never reaches its own last lines.
    /// </summary>
    void StopChange()
    {
        StopRoutine(changing);
        changing = null;
        m_aniCocktailFx.Object.Hide();
    }

    IEnumerator ChangePicture(Sprite picture)
    {
        m_aniCocktailFx.Object.Show();
        // Half of the animation: with a clip of one second, the picture changes after 0.5 seconds
        // and the effect goes away at the end.
        yield return Wait.Until(() => m_aniCocktailFx.Current.NormalizedTime >= 0.5f);
        m_imgCocktailResult.Sprite = picture;
        yield return Wait.Until(() => m_aniCocktailFx.Current.HasEnded);
        m_aniCocktailFx.Object.Hide();
        changing = null;
    }
}
