/*
 * Picks the day or evening palette from the campaign's current level. Both signals lead to the
 * same choice, so the light is right after a scene load and also when a mission is prepared
 * without one.
 */
using Skyline.Content.Missions.Campaign;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Signals;
using Skyline.Metagame.Features.Campaign;
using Skyline.Missions.Flow;
using Skyline.Services.Scenes;
using Skyline.Utilities.Lighting;

namespace Skyline.Content.City.Lighting;

/// <summary>Lights the city for the story: day until the ending, evening for the missions after it.</summary>
internal sealed class CityDusk(SignalBus signals, ICampaignLevelProvider campaign, CityPalettes palettes) : IInitialize, IDisposable
{
    private readonly int _ending = CampaignRoster.LevelOf(nameof(SignHere));

    public void Initialize()
    {
        signals.Subscribe<SceneLoadedSignal>(Light);
        signals.Subscribe<CampaignMissionPreparedSignal>(Light);
    }

    public void Dispose()
    {
        signals.Unsubscribe<SceneLoadedSignal>(Light);
        signals.Unsubscribe<CampaignMissionPreparedSignal>(Light);
    }

    /// <summary>
    /// The comparison is strict: if the ending were level 20, it would still play by day, and level
    /// 21 in the evening.
    /// </summary>
    private void Light() => VisualSetter.Instance!.SetPalette(campaign.CurrentLevel > _ending ? palettes.Evening : palettes.Day);
}
