using Skyline.Configuration;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Core.Services;
using Skyline.Metagame.Features.Districts;
using Skyline.Metagame.Features.Economy;
using Skyline.Services.Ads;
using Skyline.Services.Device;
using Skyline.Services.Sessions;
using Skyline.Units.Player;

namespace Skyline.Services.Reporting;

/// <summary>Reads the parameters that every product event begins with.</summary>
public sealed class ProductEventBase(
    INetwork network, ILaunchCounter launches, IPlayerProvider playerProvider, IHeroesSquadService heroesSquadService,
    IGameStateStorage gameStateStorage, IInventoryService inventoryService, IPlayerTagsService playerTagsService,
    IDistrictProgressionProvider districtProgressionProvider, IAdsProvider adsProvider, IPerformanceService performanceService,
    IGameConfigVersionProvider gameConfigVersionProvider)
{
    public Dictionary<string, object?> Read(IAnalyticProvider provider)
    {
        var hasGame = gameStateStorage.IsStateExists;
        var data = new Dictionary<string, object?>
        {
            ["Level"] = provider.CurrentLevelNumber,
            ["IsOnline"] = network.IsReachable,
            ["Session"] = launches.SessionCount,
            ["InGameTime"] = provider.TotalGameTime,
            ["BodyPosition"] = BodyPosition(),
            ["SelectedHero"] = heroesSquadService.IsInitialized ? heroesSquadService.SelectedMember.CharacterId.ToString() : "Null",
            ["CashBalance"] = hasGame ? inventoryService.GetCash().Amount : 0,
            ["Tags"] = hasGame ? playerTagsService.GetAllActiveTags() : [],
            ["ProgressionScore"] = (hasGame ? districtProgressionProvider.GetAllProgressions() : [])
                .ToDictionary(static progression => progression.DistrictId, static progression => progression.Experience),
            ["IsIntLoaded"] = adsProvider.IsInterstitialReady,
            ["IsRewLoaded "] = adsProvider.IsRewardedReady,
            ["Quality "] = (int)performanceService.CurrentQualityLevel,
        };
        if (gameConfigVersionProvider.IsRemoteVersion)
        {
            data["TestGroup"] = gameConfigVersionProvider.GetVersion();
        }

        return data;
    }

    private Dictionary<string, object> BodyPosition() => playerProvider is { IsPlayerExist: true, Player.Body.Position: var position }
        ? new() { ["X"] = position.X, ["Y"] = position.Y, ["Z"] = position.Z }
        : new() { ["X"] = 0, ["Y"] = 0, ["Z"] = 0 };
}
