/*
 * Gives a character the behaviour tree that drives him and fills its variables from his row in the
 * tables. LearnHabits runs the whole sequence: FindHabits provides a stopped tree, TakeHabits
 * gives it its data, and ApplyBTVariables writes the row's values over it. The order matters,
 * since variables are looked up in the data just loaded. Nothing here starts the tree; SetState
 * does that on entering State.AI.
 */
namespace Veltrane.Client;

// What he does when nobody wants anything of him.
public partial class ZVCOfficeCharacter
{
    private protected const string HabitsBundle = "ab_ui_office_bt";
    private protected const string DefaultHabits = "OFFICE_BT_DEFAULT";

    /// <summary>The sign that he shows while he is held; empty for the usual one.</summary>
    const string GrabEmotion = "GrabEmotion";

    /// <summary>
    /// Null until FindHabits has run, which is why the methods that follow it use BT! while StartAI
    /// and Interrupt tolerate null.
    /// </summary>
    public BehaviourTree? BT { get; private set; }

    public static BehaviourData? LoadBT(string bundleName, string assetName) =>
        ZVCResourceUtility.GetOrLoadAssetResource<BehaviourData>(bundleName, assetName);

    /// <returns>The default where his habits have no such variable, or one of another kind.</returns>
    public T GetBTValue<T>(string valueName, T defaultValue) => BT?.FindVariable(valueName)?.BoxedValue is T value ? value : defaultValue;

    /// <summary>
    /// Needs FindHabits first. An NPC that keeps the layout's own habits passes the tree's present
    /// data back in, so that restarting is set up for him as well.
    /// </summary>
    private protected void TakeHabits(BehaviourData? habits)
    {
        BT!.Data = habits;
        BT.RestartsWhenComplete = true;
        BT.Restarted += OnBTRestart;
    }

    /// <summary>Nothing begins before <see cref="StartAI"/>.</summary>
    /// <returns>Whether the layout brought habits along.</returns>
    private protected bool FindHabits()
    {
        BT = Object.GetComponent<BehaviourTree>();
        var isFound = BT is not null;
        if (!isFound)
        {
            Log.Warn("Office SD : BT Not found. Using Default BT");
            BT = Object.Attach(new BehaviourTree { StartsWhenEnabled = false });
        }

        // A tree from the layout may be set to start by itself or be running already, so the flag
        // is cleared and the tree stopped as well.
        BT!.StartsWhenEnabled = false;
        BT.Stop();
        return isFound;
    }

    void LearnHabits(ZVCOfficeCharacterTemplet? templet)
    {
        FindHabits();
        // Stays null both when the row names no asset and when loading fails. Either way the
        // default is used, but only a named asset that failed is worth the warning below.
        var own = templet?.BTAsset is { Length: > 0 } asset ? LoadBT(HabitsBundle, asset) : null;
        TakeHabits(own ?? LoadBT(HabitsBundle, DefaultHabits));
        if (own is not null)
        {
            Log.Info($"[ZVCOfficeCharacter] External Behaivor {own.Name} loaded");
            ZVCDebugUtil.LogBehaivorTree(BT);
        }
        else if (templet?.BTAsset is { Length: > 0 } missing)
        {
            Log.Warn($"[ZVCOfficeCharacter] External Behaivor {missing} load failed, using default");
        }

        // Has to come before ApplyBTVariables, which rejects names that the tree lacks. Left
        // empty, it makes BeHeld show the Sweat sign.
        if (BT!.FindVariable(GrabEmotion) is null)
        {
            BT.SetVariable(GrabEmotion, new SharedString());
        }

        ApplyBTVariables(templet);
    }

    /// <summary>
    /// An unknown name or unreadable value is logged and skipped, so the remaining entries still
    /// apply.
    /// </summary>
    void ApplyBTVariables(ZVCOfficeCharacterTemplet? templet)
    {
        foreach (var (name, text) in ZVCUtil.ParseStringTable(templet?.Variables ?? ""))
        {
            if (BT!.FindVariable(name) is not { } variable)
            {
                Log.Error("BT variable not found! name : " + name);
                continue;
            }

            Log.Info($"Set Variable <{name}> : {text}");
            if (!TryRead(variable, text))
            {
                Log.Error(Complaint(variable, $"{templet!.Type} {templet.ID} BT Variable parse", name, text));
            }
        }
    }

    /// <summary>Tables write "True" where the content's own files write "true".</summary>
    static bool TryRead(SharedVariable variable, string text)
    {
        // bool.TryParse ignores case. Text that it refuses falls through to the list below, where
        // SharedBool is absent, and so ends as false.
        if (variable is SharedBool flag && bool.TryParse(text, out var isSet))
        {
            flag.Value = isSet;
            return true;
        }

        // The kinds form one pattern, tested before the parse: a variable of another kind is
        // refused untried. A new kind needs a place here and in Complaint.
        return variable is SharedString or SharedInt or SharedFloat or SharedUint or BTSharedZVCValue && variable.TryParse(text);
    }

    static string Complaint(SharedVariable variable, string what, string name, string text) =>
        variable switch
        {
            SharedInt => $"[OfficeCharacterTemplet] {what} failed : {name} not followed by int(param {text}).",
            SharedBool => $"[OfficeCharacterTemplet] {what} failed : {name} not followed by bool(param {text}).",
            SharedFloat => $"OfficeCharacterTemplet : {what} failed : {name} not followed by float(param {text}).",
            SharedUint => $"OfficeCharacterTemplet : {what} failed : {name} not followed by uint(param {text}).",
            BTSharedZVCValue => $"OfficeCharacterTemplet : {what} {name} failed(param {text}).",
            _ => $"OfficeCharacterTemplet : {what} failed - Unexpected type",
        };

    void OnBTRestart() => CleanupAnimInstances();
}
