using System.Globalization;
using System.Numerics;
using Skyline.Engine.Ui.Elements;

namespace Skyline.Utilities.Text;

/// <summary>Writes numbers into labels without allocating. Prefix, number and postfix together may be 64 characters long.</summary>
public static class IntegerText
{
    private const int MaxLength = 64;

    public static void SetText<T>(Label text, T number, string? prefix = null, string? postfix = null) where T : IBinaryInteger<T>
    {
        Span<char> digits = stackalloc char[MaxLength];
        number.TryFormat(digits, out var length, default, CultureInfo.InvariantCulture);
        Write(text, prefix, digits[..length], postfix);
    }

    /// <summary>The fraction is truncated to the precision and its trailing zeros are dropped.</summary>
    public static void SetText<T>(Label text, T number, int precision, string? prefix = null, string? postfix = null)
        where T : IFloatingPoint<T>
    {
        Span<char> digits = stackalloc char[MaxLength];
        var whole = T.Truncate(T.Abs(number));
        var fraction = T.Abs(number) - whole;
        digits[0] = '-';
        ulong.CreateSaturating(whole).TryFormat(digits[1..], out var wholeLength, default, CultureInfo.InvariantCulture);
        var point = wholeLength + 1;
        var end = point;
        digits[point] = '.';
        for (var i = 1; i <= precision; i++)
        {
            fraction *= T.CreateTruncating(10);
            var digit = Math.Clamp(int.CreateSaturating(fraction), 0, 9);
            fraction -= T.CreateTruncating(digit);
            digits[point + i] = (char)('0' + digit);
            end = digit > 0 ? point + i + 1 : end;
        }

        var hasSign = T.IsNegative(number) && (end > point || !T.IsZero(whole));
        Write(text, prefix, digits[(hasSign ? 0 : 1)..end], postfix);
    }

    private static void Write(Label text, ReadOnlySpan<char> prefix, ReadOnlySpan<char> digits, ReadOnlySpan<char> postfix)
    {
        Span<char> buffer = stackalloc char[MaxLength];
        prefix.CopyTo(buffer);
        digits.CopyTo(buffer[prefix.Length..]);
        postfix.CopyTo(buffer[(prefix.Length + digits.Length)..]);
        text.SetText(buffer[..(prefix.Length + digits.Length + postfix.Length)]);
    }
}
