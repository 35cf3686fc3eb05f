/*
 * Keeps counter names from being passed as another kind of identifier; comparison is inherited
 * from TextId.
 */
namespace Skyline.Metagame.Core.Identifiers;

/// <summary>Names a progression counter.</summary>
public sealed class ProgressionCounterId(string? text) : TextId<ProgressionCounterId>(text)
{
    public static explicit operator ProgressionCounterId(string? text) => new(text);
}
