using Skyline.Content.Cutscenes.Shared;
using Skyline.Content.Cutscenes.Story;

namespace Skyline.Content.Cutscenes;

/// <summary>All cutscenes.</summary>
public static class CutsceneRoster
{
    public static CutsceneDefinition[] Create() =>
    [
        new ParcelDrop(), new PhoneCall(), new GromdarsLunch(), new GromdarsChairs(), new StolenLunch(), new BiggyOpening(),
        new WallFalls(), new MarketQuestion(), new MorgenOpening(), new MorgenSigns(), new RooftopRescue(), new BastornOpening(),
        new BastornCoolsDown(), new Confession(),
        new SirroweOpening(), new SirroweLands(), new SayCheese(), new StaffPhoto(), new LimousineLeaves(), new NobodyHome(),
        new DravmorOpening(), new DravmorReads(), new Dinner(),
    ];
}
