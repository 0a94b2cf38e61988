namespace Veltrane.Model;

/// <summary>The length rule of nicknames. A character above U+00FF is twice as wide as the others and counts 2.</summary>
public static class ZVM_USER_COMMON
{
    public static readonly int USER_NICK_MIN_LENGTH = 4;
    public static readonly int USER_NICK_MAX_LENGTH = 16;

    public static int GetNickNameLength(string str) => str.Sum(character => character > 0xFF ? 2 : 1);

    public static bool CheckNickName(string? nickName) =>
        CheckNickNameForServer(nickName) && GetNickNameLength(nickName!) <= USER_NICK_MAX_LENGTH;

    /// <summary>The server sets no upper bound.</summary>
    public static bool CheckNickNameForServer(string? nickName) =>
        !string.IsNullOrEmpty(nickName) && GetNickNameLength(nickName) >= USER_NICK_MIN_LENGTH;
}
