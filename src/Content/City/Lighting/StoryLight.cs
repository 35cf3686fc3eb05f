using Skyline.Content.Missions.Campaign;
using Skyline.Content.Missions.Shared;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Signals;
using Skyline.Metagame.Features.Campaign;
using Skyline.Missions.Flow;
using Skyline.Services.Scenes;
using Skyline.Utilities.Lighting;

namespace Skyline.Content.City.Lighting;

/// <summary>Lights the city for the story: each mission has its own light until the ending, and evening follows.</summary>
internal sealed class StoryLight(SignalBus signals, ICampaignLevelProvider campaign, CityPalettes palettes) : IInitialize, IDisposable
{
    private readonly MissionDefinition[] _story =
        [.. CampaignRoster.Create().SelectMany(static chain => chain.Missions).Take(CampaignRoster.LevelOf(nameof(SignHere)))];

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

    private void Light() => VisualSetter.Instance!.SetPalette(
        campaign.CurrentLevel > _story.Length ? palettes.Evening : _story[campaign.CurrentLevel - 1].ChooseLight(palettes));
}
