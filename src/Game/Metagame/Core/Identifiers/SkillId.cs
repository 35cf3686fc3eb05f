namespace Skyline.Metagame.Core.Identifiers;

/// <summary>Names a skill of a hero or a gadget.</summary>
public sealed class SkillId(string? text) : TextId<SkillId>(text)
{
    public static explicit operator SkillId(string? text) => new(text);
}
