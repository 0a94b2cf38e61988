namespace Veltrane.Engine;

/// <summary>
/// A value that the user of an embedded layout may set: an attribute of one of its objects ("size"), a component's field
/// ("Label.Text"), or a parameter of a layout that stands there. Setting one that shows switches its object on.
/// </summary>
sealed record LayoutParameter(string Name, ObjectPlan Target, string Sets, bool Shows, LayoutScope Scope);
