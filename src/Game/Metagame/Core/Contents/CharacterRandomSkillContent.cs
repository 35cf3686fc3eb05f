namespace Skyline.Metagame.Core.Contents;

/// <summary>Gives a skill of the player's heroes, chosen when the content is applied.</summary>
public sealed class CharacterRandomSkillContent : IUniqueContent
{
    public bool IsMatch(IContent? other) => other is CharacterRandomSkillContent;

    public IContent Clone() => new CharacterRandomSkillContent();
}
