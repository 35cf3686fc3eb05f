using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Signals;
using Skyline.Metagame.Features.Campaign;
using Skyline.Missions.Flow;
using Skyline.Services.Scenes;
using Skyline.Utilities.Collections;
using Skyline.Utilities.Lighting;

namespace Skyline.Content.City.Lighting;

/// <summary>Lights the city for the story: day until the ending, evening for the missions that repeat after it.</summary>
internal sealed class CityDusk(
    SignalBus signals, ICampaignLevelProvider campaign, ICampaignMissionDatabase missions, CityPalettes palettes) : IInitialize, IDisposable
{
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

    private void Light()
    {
        var isOver = missions.GetMissionChain(campaign.CurrentLevel).LoopType == LoopType.RepeatOnly;
        VisualSetter.Instance!.SetPalette(isOver ? palettes.Evening : palettes.Day);
    }
}
