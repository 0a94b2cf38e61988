namespace Veltrane.Roads;

/// <summary>
/// Makes an extension method of <see cref="Road"/> a step of the road language. Its words are those of the method's name
/// (<c>StartDungeon</c> is <c>start dungeon</c>), its arguments the parameters: texts, numbers, enums and spans of time. A text at the
/// end takes the rest of the line, so that it needs no quotes.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class StepAttribute(string help) : Attribute
{
    public string Help => help;
}
