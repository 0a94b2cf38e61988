namespace Veltrane.Packer;

/// <summary>Which variant of each feature a face shows; empty for the person's own.</summary>
sealed record Expression(string Eyes = "", string Brows = "", string Mouth = "", string Mark = "")
{
    public static readonly Expression Own = new();

    /// <summary>Eyes that are shut already do not blink.</summary>
    public Expression Blinking => Eyes is "laugh" or "wince" ? this : this with { Eyes = "closed" };

    public string Of(string feature) =>
        feature switch
        {
            "eyes" => Eyes,
            "brows" => Brows,
            _ => Mouth,
        };
}
