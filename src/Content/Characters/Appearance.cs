namespace Skyline.Content.Characters;

/// <summary>One way a character can look: a hero's skin, or the variant of an enemy kind that a unit id stands for.</summary>
public sealed class Appearance
{
    internal Appearance(string name, Func<CharacterDesign> design)
    {
        Name = name;
        Design = design;
    }

    public string Name { get; }

    internal Func<CharacterDesign> Design { get; }
}
