using Skyline.Content.City.Lighting;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Utilities.Lighting;

namespace Skyline.Content.Missions.Props;

/// <summary>The fog over a mission's place, whose clouds go one by one. The city's air clears with them.</summary>
public sealed class FogBank(IReadOnlyList<ParticleEffect> clouds) : Component
{
    private CityPalettes _palettes = null!;

    public static Template<FogBank> CreateTemplate(params IReadOnlyList<ParticleSettings> clouds) => new(nameof(FogBank), () =>
    {
        var bank = new SceneObject(nameof(FogBank));
        return bank.Add(new FogBank([.. clouds.Select(cloud => bank.Add(new ParticleEffect(cloud)))])).Object;
    });

    [Inject]
    public void Construct(CityPalettes palettes) => _palettes = palettes;

    /// <param name="share">How much of the fog has gone, 0 to 1.</param>
    public void Clear(float share, float seconds = 4f)
    {
        foreach (var cloud in clouds.Take((int)MathF.Round(share * clouds.Count)))
        {
            cloud.Stop();
        }

        VisualSetter.Instance!.SetPalette(_palettes.FogWithout(share), seconds);
    }
}
