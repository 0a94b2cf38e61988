using System.Text.RegularExpressions;
using static System.Text.RegularExpressions.RegexOptions;

namespace Veltrane.LocalServer;

public static partial class ChatMoods
{
    /// <summary>A question is one also when it begins with a greeting.</summary>
    public static ChatMood Of(ChatLine line) =>
        line.Emoticon != 0 ? ChatMood.Emoticon
        : Thanks().IsMatch(line.Text) ? ChatMood.Thanks
        : Question().IsMatch(line.Text) ? ChatMood.Question
        : Greeting().IsMatch(line.Text) ? ChatMood.Greeting
        : ChatMood.Other;

    [GeneratedRegex(@"\b(thanks?|thx|cheers)\b|고마|고맙|감사", IgnoreCase | CultureInvariant)]
    private static partial Regex Thanks();

    [GeneratedRegex(
        @"[?？]|^(who|what|when|where|why|how|can|could|do|did|are|is|will|would|shall)\b|(까요?|나요|인가요)[.!~]*$",
        IgnoreCase | CultureInvariant
    )]
    private static partial Regex Question();

    [GeneratedRegex(
        @"^(hi|hello|hey|ahoy|good (morning|day|evening|night)|evening|morning)\b|안녕|반가|좋은 (아침|저녁|밤)",
        IgnoreCase | CultureInvariant
    )]
    private static partial Regex Greeting();
}
