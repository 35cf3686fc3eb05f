using Skyline.Content.Missions.Campaign;
using Skyline.Content.Missions.Shared;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Core.Signals;
using Skyline.Metagame.Features.Campaign;
using Skyline.Missions.Flow;
using Skyline.Missions.Flow.Campaign;
using Skyline.Services.Scenes;
using Skyline.Utilities.Lighting;

namespace Skyline.Content.City.Lighting;

/// <summary>Lights the city for the story: each mission has its own light, and it is never day again after the ending.</summary>
internal sealed class StoryLight(
    SignalBus signals, ICampaignLevelProvider campaign, ICampaignMissionInfoProvider missions, CityPalettes palettes)
    : IInitialize, IDisposable
{
    private readonly MissionDefinition[] _missions = [.. CampaignRoster.Create().SelectMany(static chain => chain.Missions)];
    private readonly DisposableGroup _subscriptions = new();

    public void Initialize()
    {
        signals.Subscribe<SceneLoadedSignal>(Light).AddTo(_subscriptions);
        signals.Subscribe<MissionPlacedSignal>(Light).AddTo(_subscriptions);
    }

    public void Dispose()
    {
        _subscriptions.Dispose();
    }

    /// <summary>While a scene loads there is no mission yet, and the repeated ones can't be told by their level.</summary>
    private void Light()
    {
        var mission = Array.Find(_missions, mission => mission.Id == missions.CurrentMissionInfo?.Name)
            ?? _missions.ElementAtOrDefault(campaign.CurrentLevel - 1);
        VisualSetter.Instance!.SetPalette(mission?.ChooseLight(palettes) ?? palettes.Evening);
    }
}
