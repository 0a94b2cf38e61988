/*
 * Lets the player pick two ingredients and a technique, and finds the recipe of the event that
 * they make. Open starts step one with an empty choice; after that each accepted change runs
 * FindDrink, which stores the drink, sets the lock of the next button and tells the listeners.
 * OnClickNextStep moves on to the amount, which works from the stored drink. Init has to run
 * before Open because it binds the slots and buttons, and Close lets go of the listeners until the
 * next Open.
 */
using static Veltrane.Client.ZVCUtil;

namespace Veltrane.Client;

/// <summary>First two ingredients and whether to shake or stir, then how many.</summary>
public sealed partial class ZVCUIEventBarCreateMenu : Component
{
    const int MaxIngradient = 2;

    /// <summary>
    /// Distinct ingredient ids of the current event, gathered when empty and kept until Close or a
    /// change of event.
    /// </summary>
    readonly List<int> m_ingradientList = [];
    /// <summary>
    /// At most MaxIngradient ids and none twice; OnSelectIngredient keeps both rules.
    /// </summary>
    readonly List<int> m_selectedIngradient = [];

    public SceneObject m_objStepTechnique = null!;
    public SceneObject m_objStepAmount = null!;
    public List<ZVCUIEventBarIngradientSlot> m_ingradientSlotArray = [];
    public Label m_lbIngradientCount = null!;
    public ZVCUIComStateButton m_csbtnShake = null!;
    public ZVCUIComStateButton m_csbtnStir = null!;
    public ZVCUIComStateButton m_csbtnNextStep = null!;
    public Label? m_lbUnitName;

    Listeners? listeners;
    ManufacturingTechnique m_selectedTechnique;
    int m_iEventID;

    /// <summary>What the choice makes; 0: nothing.</summary>
    int m_creatingCocktail;

    public enum Step
    {
        Step1,
        Step2,
    }

    public Step CurrentStep { get; private set; }

    /// <summary>
    /// Looked up on each read by the id of the drink, so it follows m_creatingCocktail; readers
    /// have to allow for null.
    /// </summary>
    ZVMEventBarTemplet? Recipe => ZVMEventBarTemplet.Find(m_creatingCocktail);

    /// <summary>
    /// A lazy query: it runs anew for each use and so follows the current m_iEventID.
    /// </summary>
    IEnumerable<ZVMEventBarTemplet> Recipes => ZVMEventBarTemplet.Values.Where(recipe => recipe.EventID == m_iEventID);

    public void Init()
    {
        m_ingradientSlotArray.ForEach(static slot => slot.Init());
        SetBindFunction(m_csbtnShake, () => ChooseTechnique(ManufacturingTechnique.shake));
        SetBindFunction(m_csbtnStir, () => ChooseTechnique(ManufacturingTechnique.stir));
        SetBindFunction(m_csbtnNextStep, OnClickNextStep);
        SetHotkey(m_csbtnNextStep, HotkeyEventType.Right);
        InitAmount();
    }

    public void Open(int eventID, int bartenderID, Listeners hearing)
    {
        // The gathered ingredients belong to the former event. This has to be compared before the
        // new id is stored below.
        if (eventID != m_iEventID)
        {
            m_ingradientList.Clear();
        }

        (m_iEventID, listeners) = (eventID, hearing);
        SetLabelText(m_lbUnitName, ZVMUnitTempletBase.Find(bartenderID)?.GetUnitName() ?? "");
        SetStep1State();
    }

    public void Refresh()
    {
        // In step two the drink is kept and only the amount starts over; in step one the whole
        // choice is emptied.
        if (CurrentStep == Step.Step2)
        {
            SetStep2State();
        }
        else
        {
            SetStep1State();
        }
    }

    public void Close()
    {
        m_ingradientList.Clear();
        m_selectedIngradient.Clear();
        listeners = null;
    }

    void SetStep1State()
    {
        if (m_ingradientList.Count == 0)
        {
            // Recipes made of 1 and 2, and of 2 and 3, give the slots 1, 2 and 3.
            m_ingradientList.AddRange(
                Recipes.SelectMany(static recipe => new[] { recipe.MaterialItemId01, recipe.MaterialItemId02 }).Distinct()
            );
        }

        foreach (var (slot, ingredient) in m_ingradientSlotArray.ShowFor(m_ingradientList))
        {
            slot.SetData(ingredient, OnSelectIngredient);
        }

        // Emptied together with the slots, which SetData shows as unselected; otherwise ids would
        // stay chosen that no slot marks.
        m_selectedIngradient.Clear();
        (m_selectedTechnique, m_creatingCocktail, m_creatingCount) = (ManufacturingTechnique.none, 0, 0);
        ShowTechnique();
        // Locked directly and not through FindDrink, so the listeners get no SelectMenu call for
        // this reset.
        m_csbtnNextStep.Lock();
        ShowIngredientCount();
        ShowStep(Step.Step1);
    }

    void ShowStep(Step step)
    {
        CurrentStep = step;
        m_objStepTechnique.SetActive(step == Step.Step1);
        m_objStepAmount.SetActive(step == Step.Step2);
    }

    void ShowIngredientCount() =>
        m_lbIngradientCount.Text = string.Format(
            ZVCUtilString.GET_STRING_RIRADAZ_MATERIAL_COUNT,
            m_selectedIngradient.Count,
            MaxIngradient
        );

    void ShowTechnique()
    {
        m_csbtnShake.Select(m_selectedTechnique == ManufacturingTechnique.shake);
        m_csbtnStir.Select(m_selectedTechnique == ManufacturingTechnique.stir);
    }

    /// <returns>Whether the ingredient is chosen now.</returns>
    bool OnSelectIngredient(int itemID, bool select)
    {
        // A third ingredient is refused. The slot shows the returned false as unselected, and
        // neither the count nor the drink changes.
        if (select && m_selectedIngradient.Count >= MaxIngradient)
        {
            return false;
        }

        // Removing first serves both cases: it is all that deselecting needs, and it keeps an id
        // from being added twice.
        m_selectedIngradient.Remove(itemID);
        if (select)
        {
            m_selectedIngradient.Add(itemID);
        }

        ShowIngredientCount();
        FindDrink();
        return select;
    }

    void ChooseTechnique(ManufacturingTechnique technique)
    {
        // Pressing the chosen technique again does nothing, so it can be switched but not taken
        // back.
        if (technique != m_selectedTechnique)
        {
            m_selectedTechnique = technique;
            ShowTechnique();
            FindDrink();
        }
    }

    void FindDrink()
    {
        // The order of choosing does not matter: a recipe of 7 and 9 is found for 9 and then 7, if
        // the technique fits too. With fewer than two ingredients, or no match, the result is 0.
        m_creatingCocktail =
            m_selectedIngradient.Count == MaxIngradient
                ? Recipes
                    .FirstOrDefault(recipe =>
                        recipe.Technique == m_selectedTechnique
                        && m_selectedIngradient.Contains(recipe.MaterialItemId01)
                        && m_selectedIngradient.Contains(recipe.MaterialItemId02)
                    )
                    ?.RewardItemId
                    ?? 0
                : 0;
        m_csbtnNextStep.SetLock(m_creatingCocktail == 0);
        // Called with 0 as well, so the listeners also hear when a choice no longer makes a drink.
        listeners?.SelectMenu(m_creatingCocktail);
    }

    void OnClickNextStep()
    {
        SetStep2State();
        listeners?.ChangeAnimation(order);
    }

    /// <summary>Whoever shows what the menu does.</summary>
    /// <param name="SelectMenu">Gets the drink, or 0.</param>
    public sealed record Listeners(
        Action<int> SelectMenu,
        Action<ZVCASUIUnitIllust.eAnimation> ChangeAnimation,
        Action Create,
        Action Refuse
    );
}
