namespace Veltrane.Client;

// Going from room to room.
public sealed partial class ZVCUIBaseSceneMenu
{
    /// <summary>Seconds in which the old room goes dark, and in which the new one lights up.</summary>
    const float FadeTime = 0.15f;

    static readonly Color Dark = new(0.3f, 0.3f, 0.4f, 1);

    /// <summary>Choosing the facility that is shown leads back to the hall, unless the flag is set.</summary>
    public void ChangeMenu(BaseSceneMenuType newMenu, bool bReturnIfSameMenu)
    {
        if (newMenu == m_CurMenu && (bReturnIfSameMenu || newMenu == BaseSceneMenuType.Base))
        {
            return;
        }

        if (!IsContentsUnlocked(newMenu))
        {
            ZVCContentManager.ShowLockedMessagePopup(GateOf(newMenu));
            return;
        }

        RoomOf(m_CurMenu)?.animator?.SetTrigger("Outro");
        m_Ani_LeftMenu.SetTrigger("Outro");
        m_CurMenu = newMenu == m_CurMenu ? BaseSceneMenuType.Base : newMenu;
        SelectToggle();
        UpdateUpsideMenu();
        Tweens.Stop(m_srScenBG);
        m_srScenBG.TweenColor(Dark, FadeTime).Then(ShowMenu);
    }

    public static bool IsContentsUnlocked(BaseSceneMenuType menu) => ZVCContentManager.IsContentsUnlocked(GateOf(menu));

    static ContentsType GateOf(BaseSceneMenuType menu) =>
        menu switch
        {
            BaseSceneMenuType.Lab => ContentsType.BASE_LAB,
            BaseSceneMenuType.Factory => ContentsType.BASE_FACTORY,
            BaseSceneMenuType.Hangar => ContentsType.BASE_HANGAR,
            BaseSceneMenuType.Personnel => ContentsType.BASE_PERSONNAL,
            _ => ContentsType.None,
        };

    BaseSceneMenuBtn? RoomOf(BaseSceneMenuType menu) => m_BaseScenMenuBtn.Find(room => room.Type == menu);

    void SelectToggle()
    {
        m_MenuBtnToggleGroup.SetAllToggleUnselected();
        RoomOf(m_CurMenu)?.toggle?.m_tgl.Select(true, bForce: true);
    }

    void ShowMenu()
    {
        foreach (var room in m_BaseScenMenuBtn)
        {
            room.people.SetActive(room.Type == m_CurMenu);
            room.animator?.Object.SetActive(room.Type == m_CurMenu);
        }

        if (RoomOf(m_CurMenu) is not { } shown || !Object.IsActive)
        {
            return;
        }

        shown.animator?.Play("INTRO");
        m_srScenBG.Sprite = shown.spBackground;
        m_srScenBG.TweenColor(Color.White, FadeTime);
        SelectToggle();
        OpenMenuDescription();
        AddNPC(shown);
    }

    void OpenMenuDescription()
    {
        var isHall = m_CurMenu == BaseSceneMenuType.Base;
        BaseTitle.Text = MenuName;
        BaseTitleEng.Text = isHall ? ZVCStringTable.GetString("SI_BASE_HALL") : ZVCUtilString.GetBaseMenuNameEng(m_CurMenu);
        m_txtZVM_UI_BASE_LEFT_detail.Text = isHall
            ? ZVCStringTable.GetString("SI_BASE_HALL_DETAIL")
            : ZVCUtilString.GetBaseSubMenuDetail(m_CurMenu);
        m_Ani_LeftMenu.Play("INTRO");
    }

    void AddNPC(BaseSceneMenuBtn room)
    {
        var isSilent =
            m_IsShortCutOpen
            || ZVCGameEventManager.IsEventPlaying()
            || ZVCTutorialManager.TutorialRequired(TutorialPoint.Base, play: false) != TutorialStep.None;
        foreach (var person in room.people.GetComponentsBelow<ZVCUINPCSpine>())
        {
            person.Init();
            person.PlayAni(room.Type == BaseSceneMenuType.Base ? NPC_ACTION_TYPE.ENTER_BASE : NPC_ACTION_TYPE.START, isSilent);
        }
    }
}
