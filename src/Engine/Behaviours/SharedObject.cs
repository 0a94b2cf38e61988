/*
 * Holds a scene object or null, which is its starting value.
 */
namespace Veltrane.Engine;

public sealed class SharedObject : SharedVariable<SceneObject?>;
