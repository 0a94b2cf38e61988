namespace Veltrane.Engine;

/// <summary>A key that is held counts again and again, after a first pause.</summary>
struct KeyRepeat
{
    const float FirstPause = 0.4f;
    const float Pause = 0.035f;

    Key held;
    double next;

    public bool IsHit(Key key)
    {
        if (Input.IsPressed(key))
        {
            (held, next) = (key, Time.UnscaledNow + FirstPause);
            return true;
        }

        if (held != key || !Input.IsHeld(key) || Time.UnscaledNow < next)
        {
            return false;
        }

        next = Time.UnscaledNow + Pause;
        return true;
    }
}
