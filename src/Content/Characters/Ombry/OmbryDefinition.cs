namespace Skyline.Content.Characters.Ombry;

/// <summary>The dispatcher, who is only heard until the story's last chapter.</summary>
public sealed class OmbryDefinition : CharacterDefinition
{
    public const string Name = "Ombry";

    public override IReadOnlyList<Appearance> Appearances { get; } = [new(Name, static () => new OmbryDesign())];

    public override ModelDetail Detail => ModelDetail.Boss;
}
