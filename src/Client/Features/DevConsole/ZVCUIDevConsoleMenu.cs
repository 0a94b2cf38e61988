/*
 * Turns descriptions into copies of two templates and wires their clicks to the callbacks it is
 * given. The first Init makes the main buttons; the second is called once per page and files that
 * page's entries, hidden, under its type. A click on a main button shows the entries of that page
 * and then tells the owner, which switches the page itself. This class knows nothing of what an
 * entry does.
 */
namespace Veltrane.Client;

/// <summary>Makes the console's buttons and check boxes from their descriptions, and shows those of one page.</summary>
public sealed class ZVCUIDevConsoleMenu : Component
{
    public SceneObject m_pfbButton = null!;
    public SceneObject m_pfbCheckBox = null!;
    public SceneObject m_rectMainMenu = null!;
    public SceneObject m_rectSubMenu = null!;

    /// <summary>
    /// Holds just the pages for which an entry was added; AddSubMenuObject makes the list on first
    /// use.
    /// </summary>
    readonly Dictionary<DEV_CONSOLE_MENU_TYPE, List<SceneObject>> m_dicSubMenus = [];

    public delegate void ChangeMainMenu(DEV_CONSOLE_MENU_TYPE page);

    public delegate void ChangeSubBtn(DEV_CONSOLE_SUB_MENU entry);

    public delegate void ChangeSubToggle(DEV_CONSOLE_SUB_MENU entry, bool isOn);

    /// <summary>Whether the box shows an option's value, whatever was clicked.</summary>
    public static bool IsForceSelectToggle(DEV_CONSOLE_SUB_MENU subMenu, out bool val)
    {
        var isOption = subMenu == DEV_CONSOLE_SUB_MENU.SHOW_STRING_ID;
        // For any other entry this is false and means nothing; callers must look at the result
        // first.
        val = isOption && ZVCScenManager.GetScenManager()?.GetGameOptionData().UseKeyStringView == true;
        return isOption;
    }

    public void Init(List<ConsoleMainMenu> mainMenus, ChangeMainMenu callMain)
    {
        foreach (var (page, strKey) in mainMenus)
        {
            var button = GetButtonObj(m_rectMainMenu);
            SetUIStringKey(button, strKey, Palette.Text);
            ZVCUtil.SetBindFunction(
                button.GetComponent<ZVCUIComStateButton>(),
                () =>
                {
                    // Captures the page of its own turn of the loop, so each button keeps its own.
                    // The entries change before the callback runs.
                    OnClickMainMenu(page);
                    callMain(page);
                }
            );
        }
    }

    public void Init(DEV_CONSOLE_MENU_TYPE mainType, List<ConsoleSubMenu> subMenus, ChangeSubBtn callSub, ChangeSubToggle callToggle)
    {
        foreach (var entry in subMenus)
        {
            var made = entry.stype == SUB_MENU_TYPE.BUTTON ? MakeButton(entry.type, callSub) : MakeCheckBox(entry.type, callToggle);
            SetUIStringKey(made, entry.strKey, entry.bWarning ? Palette.Harm : Palette.Text);
            AddSubMenuObject(mainType, made);
            // Stays hidden until its page's main button is clicked.
            made.Hide();
        }
    }

    public void OnClickMainMenu(DEV_CONSOLE_MENU_TYPE newMain)
    {
        // A page without entries has no key here, so choosing it matches none and hides them all.
        foreach (var (page, entries) in m_dicSubMenus)
        {
            entries.ForEach(entry => entry.SetActive(page == newMain));
        }
    }

    public void AddSubMenuObject(DEV_CONSOLE_MENU_TYPE mainType, SceneObject obj)
    {
        // Does nothing if the page already has a list, so entries keep the order in which they
        // were added.
        m_dicSubMenus.TryAdd(mainType, []);
        m_dicSubMenus[mainType].Add(obj);
    }

    static void SetUIStringKey(SceneObject targetObj, string strKey, Color color)
    {
        if (targetObj.GetComponentBelow<Label>() is { } label)
        {
            // A text with SI_ anywhere in it is looked up, as SI_DP_ORGANIZATION would be; one
            // such as "Frame rate" is shown as it stands. A plain label must therefore not contain
            // SI_.
            label.Text = strKey.Contains("SI_") ? ZVCStringTable.GetString(strKey) : strKey;
            label.Color = color;
        }
    }

    static SceneObject Copy(SceneObject template, SceneObject parent)
    {
        var copy = template.Copy(parent);
        // Makes the copy visible even if the template is kept hidden in the layout.
        copy.Show();
        return copy;
    }

    SceneObject GetButtonObj(SceneObject rtParent) => Copy(m_pfbButton, rtParent);

    SceneObject GetToggleObj(SceneObject rtParent) => Copy(m_pfbCheckBox, rtParent);

    SceneObject MakeButton(DEV_CONSOLE_SUB_MENU entry, ChangeSubBtn callSub)
    {
        var button = GetButtonObj(m_rectSubMenu);
        ZVCUtil.SetBindFunction(
            button.GetComponent<ZVCUIComStateButton>(),
            () =>
            {
                Log.Info($"[DevConsoleMenu]Select Sub Menu : {entry}");
                callSub(entry);
            }
        );
        return button;
    }

    SceneObject MakeCheckBox(DEV_CONSOLE_SUB_MENU entry, ChangeSubToggle callToggle)
    {
        var box = GetToggleObj(m_rectSubMenu);
        var toggle = box.GetComponent<ZVCUIComToggle>();
        ZVCUtil.SetToggleValueChangedDelegate(
            toggle,
            isOn =>
            {
                Log.Info($"[DevConsoleMenu]ChangeSubMenuToggle {entry} - {isOn}");
                callToggle(entry, isOn);
                // Asked after the callback, which may have changed the option. The box is then set
                // to the option's real value, so it can't drift from it when the click had no
                // effect.
                if (IsForceSelectToggle(entry, out var value))
                {
                    toggle?.Select(value, bForce: true, bImmediate: true);
                }
            }
        );
        return box;
    }
}
