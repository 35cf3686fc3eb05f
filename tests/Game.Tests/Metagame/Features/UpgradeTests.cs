using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Entities;
using Skyline.Metagame.Core.Resources;
using Skyline.Metagame.Features.Economy;
using Skyline.Metagame.Features.Grants;
using Skyline.Metagame.Features.Heroes;
using Skyline.Metagame.Features.Upgrades;
using Skyline.Services.Badges;

namespace Skyline.Tests.Metagame.Features;

public sealed class UpgradeTests : IDisposable
{
    private readonly MetagameFixture _stage = SampleGame.Start();
    private readonly Game _game;

    public UpgradeTests()
    {
        _game = _stage.NewGame();
        _stage.Begin();
    }

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void Badges_follow_what_the_player_could_obtain_now()
    {
        Assert.Equal((1, 0, 0), Badges());

        _stage.Get<IInventoryService>().AddCash(new Cash(100));
        Assert.Equal((2, 0, 0), Badges());

        _stage.Get<IContentModel>().ApplyContent(_game, [new GadgetContent(new("Hook")), new CharacterContent(SampleGame.Bob, 1)]);
        Assert.Equal((4, 1, 0), Badges());
        Assert.Equal((2, 2), (Amount("Ann_skills"), Amount("Bob_skills")));
    }

    [Fact]
    public void All_hear_how_the_unlocking_of_a_hero_went()
    {
        List<string> heard = [];
        var upgrades = _stage.Get<ICharacterUpgradeService>();
        upgrades.OnNextCharacterUnlocked += response => heard.Add($"{response.CharacterId} {response.State}");

        upgrades.UnlockNextCharacter();
        _stage.Get<ICharacterService>().ApplyUnlockBoost(new CharacterParts(SampleGame.Bob, 10));
        upgrades.UnlockNextCharacter();

        Assert.Equal(["Bob Failed", "Bob Success"], heard);
    }

    private (int Skills, int Gadgets, int Skins) Badges() => (
        Amount(VisualNotificationsList.AvailableCharacterSkillsUpgrades),
        Amount(VisualNotificationsList.AvailableGadgetsUpgrades),
        Amount(VisualNotificationsList.AvailableCharacterSkins));

    private int Amount(string badge) => _stage.Get<IVisualNotificationsService>().GetAmount(badge).Value;
}
