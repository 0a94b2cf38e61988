namespace Veltrane.Engine.Tests;

public class EngineObjectTests
{
    sealed class Thing : EngineObject
    {
        public void Kill() => IsDestroyed = true;
    }

    [Fact]
    public void A_destroyed_object_equals_null()
    {
        var thing = new Thing();
        EngineObject? none = null;
        Assert.False(thing == none);
        thing.Kill();
        Assert.True(thing == none);
        Assert.True(none == thing);
    }
}
