using System.Numerics;

namespace Veltrane.Engine.Tests;

public class InputTests
{
    public InputTests() => World.Reset();

    [Fact]
    public void A_finger_keeps_its_state_when_another_one_is_lifted()
    {
        Input.Pointers.Add(
            new Pointer
            {
                Id = 7,
                Position = new Vector2(10, 10),
                IsDown = true,
            }
        );
        Input.Pointers.Add(
            new Pointer
            {
                Id = 8,
                Position = new Vector2(100, 100),
                IsDown = true,
            }
        );
        Assert.True(Input.IsPointerPressed(2));
        Assert.True(Input.IsAnyPressed);

        World.EndFrame();
        Input.Pointers.RemoveAt(1);
        Input.Pointers[1] = new Pointer
        {
            Id = 8,
            Position = new Vector2(104, 100),
            IsDown = true,
        };
        Assert.False(Input.IsAnyPressed);
        Assert.True(Input.IsAnyHeld);
        Assert.Equal(new Vector2(4, 0), Input.MovementOf(1));
    }
}
