namespace Veltrane.Engine;

/// <summary>The objects and components of a tree in the making, by their place in the plan.</summary>
readonly record struct MadeTree(SceneObject[] Objects, Component[] Components);
