namespace Veltrane.Client;

// Support can talk a player through a row of presses that uncovers what nobody else needs.
public sealed partial class ZVCUIGameOption
{
    // Game is 1, Graphic 2, Sound 3.
    static readonly GameOptionGroup[] s_arrComboToOpenHidden = [.. "1112223331231".Select(static digit => (GameOptionGroup)(digit - '0'))];
    static readonly List<GameOptionGroup> s_lstCurrHiddenCombo = [];
    static bool s_bShowHiddenOption;

    public static bool GetShowHiddenOption() => s_bShowHiddenOption;

    [DropsPlayer]
    public static void InvalidShowHiddenOption()
    {
        s_bShowHiddenOption = false;
        s_lstCurrHiddenCombo.Clear();
    }

    static void ProcessHiddenOption(GameOptionGroup group)
    {
        if (s_bShowHiddenOption)
        {
            return;
        }

        if (group != s_arrComboToOpenHidden[s_lstCurrHiddenCombo.Count])
        {
            s_lstCurrHiddenCombo.Clear();
            return;
        }

        s_lstCurrHiddenCombo.Add(group);
        s_bShowHiddenOption = s_lstCurrHiddenCombo.Count == s_arrComboToOpenHidden.Length;
    }

    void ListenForHiddenOption()
    {
        foreach (var group in s_arrComboToOpenHidden.Distinct())
        {
            m_MenuButtons[(int)group].m_Toggle.PointerDown.Add(_ => ProcessHiddenOption(group));
        }
    }
}
