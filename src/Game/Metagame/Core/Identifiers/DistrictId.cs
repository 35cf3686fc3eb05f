/*
 * Wraps a district name and defines the two districts that GameConfigCheck requires in the
 * DistrictSet.
 */
namespace Skyline.Metagame.Core.Identifiers;

/// <summary>Names a city district.</summary>
public sealed class DistrictId(string? text) : TextId<DistrictId>(text)
{
    public static readonly DistrictId Business = new("Business");
    public static readonly DistrictId Chinatown = new("Chinatown");

    public static explicit operator DistrictId(string? text) => new(text);
}
