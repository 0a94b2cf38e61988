/*
 * Shows small components with sample looks, mostly from the samples bundle, and gives them fixed
 * values that bring out their different states. Fill adds them in order and breaks the rows
 * itself; ShowMenu builds the foldable list apart, since that needs elements and a selection.
 */
namespace Veltrane.Gallery;

/// <summary>Small components to which each screen gives a look of its own; here they wear sample ones.</summary>
sealed class ComponentsPage : CardShelf
{
    const string Samples = "samples";

    public override string Name => "COMPONENTS";

    protected override void Fill()
    {
        var wheel = Add<ZVCUINumberController>("DIGIT_WHEEL", Samples);
        wheel.Init(null, null);
        wheel.Number = 7;
        var digits = Add<ZVCUINumberSlot>("DIGITS", Samples);
        for (var i = 0; i < 5; i++)
        {
            var digit = AssetSource.Load<Layout>(Samples, "DIGIT")!.Create(digits.Object);
            // A new digit goes before its siblings but to the end of the list, so entry 0 of the
            // list is the last sibling and higher entries stand further forward.
            digit.MakeFirst();
            var figure = digit.Find("Figure")!.GetComponent<Label>();
            digits.m_lstNumber.Add(
                new()
                {
                    m_lbCredit = figure,
                    m_objEnable = digit.Find("On"),
                    m_objDisable = digit.Find("Off"),
                }
            );
        }

        // The value comes after the loop, when the list has its five digits; 305 fills only three
        // places.
        digits.SetValue(305);
        // Three cases: nothing needed, five needed, and five needed with the last argument of
        // SetItem switched on.
        foreach (var (needed, showsBoth) in new[] { (0, false), (5, false), (5, true) })
        {
            var requirement = Add<ZVCUIComItemRequire>("REQUIREMENT", Samples);
            requirement.Init();
            requirement.SetItem(ZVMMain.IMI_INFORMATION, needed, showsBoth);
        }

        Add<ZVCUISpeechBubble>("BUBBLE", Samples).SetText("Is anybody still awake?");
        NextRow();
        Add<ZVCUIUnitSelect>("UNIT_SELECT").Open();
        var card = Add<ZVCUIComContractInfoOpr>("OPERATOR_INFO_CARD");
        // SetData takes no arguments here, so the operator's ID has to be in the field before the
        // call.
        card.m_OperatorStrID = "ZVM_UNIT_OPR_SABLE";
        card.SetData();
        ShowMenu();
        NextRow();
        foreach (var price in (int[])[0, 250, 5000])
        {
            Add<ZVCUIPriceTag>("PRICE", "ab_ui_zvm_ui_popup_ok_cancel_box").SetData(ZVMMain.IMI_QUARTZ, price, bHidePriceIcon: true);
        }
    }

    /// <summary>Three categories, of which the second is open.</summary>
    void ShowMenu()
    {
        var menu = AddObject("FOLDABLE", Samples).GetComponentsBelow<ZVCUIComFoldableList>()[0];
        // The quotient gives the category and the remainder the place in it: element 5 is number 2
        // of category 1. Elements 0, 3 and 6, with remainder 0, are the major ones.
        menu.BuildList(
            [.. Enumerable.Range(0, 9).Select(static i => new ZVCUIComFoldableList.Element(i / 3, i % 3, i, isMajor: i % 3 == 0))],
            null
        );
        // Selecting comes after building, since it picks from the built elements; this is element
        // 5.
        menu.SelectMinorSlot(1, 2);
    }
}
