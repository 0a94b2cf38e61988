/*
 * Runs the second step of the menu, where the player sets how many of the chosen drink to make and
 * orders them. SetStep2State writes the bartender's line and starts at one; buttons, hotkeys and
 * the mouse wheel then change the count through ShowAmount, which keeps the label, its colour and
 * the two costs in line. OnClickOK checks the stock once more and either sends the order or has
 * the listeners show a refusal.
 */
using static Veltrane.Client.ZVCASUIUnitIllust;
using static Veltrane.Client.ZVCUtil;

namespace Veltrane.Client;

// How many of the chosen drink, and what they take.
public sealed partial class ZVCUIEventBarCreateMenu : IScroll
{
    const int MinCreatingCount = 1;
    const int MaxCreatingCount = 999;

    public ZVCUIComStateButton m_csbtnUp = null!;
    public ZVCUIComStateButton m_csbtnDown = null!;
    public ZVCUIComStateButton m_csbtnMax = null!;
    public ZVCUIComStateButton m_csbtnOK = null!;
    public ZVCUIComStateButton m_csbtnCancel = null!;
    public Label m_lbScript = null!;
    public Label m_lbCreateCount = null!;
    public ZVCUIItemCostSlot m_ingradientSlot1 = null!;
    public ZVCUIItemCostSlot m_ingradientSlot2 = null!;

    /// <summary>The bartender's moods: she takes the order, mixes, or lacks something.</summary>
    public eAnimation order = eAnimation.UNIT_LAUGH;
    public eAnimation creating = eAnimation.UNIT_PRIDE;
    public eAnimation insufficient = eAnimation.UNIT_CONFUSION;

    /// <summary>
    /// 0 while step one is set up anew; in step two it stays between MinCreatingCount and
    /// MaxCreatingCount, as each caller of ShowAmount keeps to that range.
    /// </summary>
    int m_creatingCount;

    public void OnScroll(PointerEventData eventData)
    {
        // Without this the wheel would change the count while the ingredients are still being
        // chosen.
        if (CurrentStep != Step.Step2)
        {
            return;
        }

        if (Input.WheelStep < 0)
        {
            OnClickDown();
        }
        else if (Input.WheelStep > 0)
        {
            OnClickUp();
        }
    }

    void InitAmount()
    {
        m_csbtnUp.BindStep(OnClickUp);
        m_csbtnDown.BindStep(OnClickDown);
        SetBindFunction(m_csbtnMax, OnClickMax);
        SetBindFunction(m_csbtnOK, OnClickOK);
        // Goes back through ShowStep and not SetStep1State, so the chosen ingredients, technique
        // and drink are kept.
        SetBindFunction(m_csbtnCancel, () => ShowStep(Step.Step1));
        SetHotkey(m_csbtnUp, HotkeyEventType.Plus);
        SetHotkey(m_csbtnDown, HotkeyEventType.Minus);
        SetHotkey(m_csbtnMax, HotkeyEventType.Down);
        SetHotkey(m_csbtnOK, HotkeyEventType.Confirm);
        SetHotkey(m_csbtnCancel, HotkeyEventType.Left);
    }

    void SetStep2State()
    {
        m_lbScript.Text = string.Format(
            Recipe?.Technique switch
            {
                ManufacturingTechnique.stir => ZVCUtilString.GET_STRING_RIRADAZ_BARTENDER_STIR,
                ManufacturingTechnique.shake => ZVCUtilString.GET_STRING_RIRADAZ_BARTENDER_SHAKE,
                _ => " - ",
            },
            ZVMItemMiscTemplet.Find(m_creatingCocktail)?.GetItemName()
        );
        // Refresh comes through here too, so a refresh during step two puts the count back to 1.
        ShowAmount(MinCreatingCount);
        ShowStep(Step.Step2);
    }

    /// <summary>
    /// False without a recipe. Both ingredients must suffice: 3 drinks at 2 and 5 apiece need 6 and
    /// 15. The cast to long comes before the multiplication, so a large product does not overflow
    /// int.
    /// </summary>
    bool CanCreate(int count) =>
        Recipe is { } recipe
        && Holdings.Count(recipe.MaterialItemId01) >= (long)count * recipe.MaterialItemValue01
        && Holdings.Count(recipe.MaterialItemId02) >= (long)count * recipe.MaterialItemValue02;

    void ShowAmount(int count)
    {
        m_creatingCount = count;
        m_lbCreateCount.Text = $"{count:D3}";
        m_lbCreateCount.Color = CanCreate(count) ? Palette.Text : Palette.Harm;
        if (Recipe is { } recipe)
        {
            m_ingradientSlot1.SetData(recipe.MaterialItemId01, recipe.MaterialItemValue01 * count);
            m_ingradientSlot2.SetData(recipe.MaterialItemId02, recipe.MaterialItemValue02 * count);
        }
    }

    void OnClickUp()
    {
        // At 999 the sum is cut back to 999 and the count stays. A step up that the stock cannot
        // pay for is dropped without a message.
        var more = Math.Min(m_creatingCount + 1, MaxCreatingCount);
        if (CanCreate(more))
        {
            ShowAmount(more);
        }
    }

    /// <summary>
    /// Needs no look at the stock, since fewer drinks never cost more; the count stops at 1.
    /// </summary>
    void OnClickDown() => ShowAmount(Math.Max(m_creatingCount - 1, MinCreatingCount));

    void OnClickMax()
    {
        if (Recipe is { } recipe)
        {
            // The scarcer ingredient decides: 17 and 9 held at 5 and 2 apiece give 3 and 4, so 3.
            // The lower bound of 1 avoids a division by zero when a recipe asks for none of an
            // ingredient.
            var most = Math.Min(
                Holdings.Count(recipe.MaterialItemId01) / Math.Max(recipe.MaterialItemValue01, 1),
                Holdings.Count(recipe.MaterialItemId02) / Math.Max(recipe.MaterialItemValue02, 1)
            );
            // A result of 0 is raised to 1, which ShowAmount then paints in the colour for a lack.
            // Clamping before the cast keeps a huge stock within int.
            ShowAmount((int)Math.Clamp(most, MinCreatingCount, MaxCreatingCount));
        }
    }

    void OnClickOK()
    {
        // While the result is on show a press is ignored, so no second order goes out.
        if (ZVCUIEventBarResult.IsInstanceOpen)
        {
            return;
        }

        if (CanCreate(m_creatingCount))
        {
            listeners?.ChangeAnimation(creating);
            listeners?.Create();
            // Only the drink and the count are sent; the stock is not reduced here.
            ZVCPacketSender.Send_ZVMPacket_EVENT_BAR_CREATE_COCKTAIL_REQ(m_creatingCocktail, m_creatingCount);
        }
        else
        {
            listeners?.ChangeAnimation(insufficient);
            listeners?.Refuse();
        }
    }
}
