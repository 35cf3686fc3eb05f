/*
 * Gives event names a type of their own; plain text needs a cast.
 */
namespace Skyline.Metagame.Core.Identifiers;

/// <summary>Names an analytics event.</summary>
public sealed class AnalyticEventId(string? text) : TextId<AnalyticEventId>(text)
{
    public static explicit operator AnalyticEventId(string? text) => new(text);
}
