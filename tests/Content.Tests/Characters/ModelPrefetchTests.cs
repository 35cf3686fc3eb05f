using Skyline.Content.Characters;
using Skyline.Content.Characters.Models;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.TestSupport;

namespace Skyline.Content.Tests.Characters;

public sealed class ModelPrefetchTests : GameTest
{
    [Fact]
    public void A_character_is_generated_when_he_is_placed_and_not_when_his_template_is_warmed_up()
    {
        Game.Rendering.HasGpu = true;
        using var container = Container.Start(Game);
        var cook = new Cast()["Cook"];
        SceneManager.WarmUp(cook.Template);
        Assert.False(IsGenerated(TimeSpan.FromSeconds(1)));

        Game.Scenes.Add(new SceneObject("Cook")).Add(new ModelPrefetch(cook.Model));
        Assert.True(IsGenerated(TimeSpan.FromMinutes(1)));

        bool IsGenerated(TimeSpan within) => SpinWait.SpinUntil(() => cook.Model.Texture.IsGenerated, within);
    }
}
