namespace Skyline.Metagame.Core.Identifiers;

/// <summary>Names a gadget family, of which one gadget is equipped at a time.</summary>
public sealed class GadgetFamilyId(string? text) : TextId<GadgetFamilyId>(text)
{
    public static explicit operator GadgetFamilyId(string? text) => new(text);
}
