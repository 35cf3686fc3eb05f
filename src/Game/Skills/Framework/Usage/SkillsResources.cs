namespace Skyline.Skills.Framework.Usage;

/// <summary>Which of a hero's skills have a button.</summary>
public sealed class SkillsResources
{
    public List<SkillResource> ResourcesList { get; init; } = [];

    public SkillResource? GetResource(string family) => ResourcesList.Find(resource => resource.Model.SkillFamily == family);
}
