/*
 * Wraps a chain's text; casting a null string still yields an object, whose text is null.
 */
namespace Skyline.Metagame.Core.Identifiers;

/// <summary>Names a side-mission chain.</summary>
public sealed class SideMissionChainId(string? text) : TextId<SideMissionChainId>(text)
{
    public static explicit operator SideMissionChainId(string? text) => new(text);
}
