using System.Numerics;
using Skyline.Content.Ui.Hud.Markers;
using Skyline.Engine.Scenes;
using Skyline.Tests.Ui.Framework;
using Skyline.Ui.Hud.Indicators;

namespace Skyline.Tests.Ui.Hud;

public sealed class IndicatorTests
{
    [Theory]
    [InlineData(2000f, 100f, 1f, 960f, 48f)]
    [InlineData(300f, -100f, -1f, -960f, 320f)]
    [InlineData(300f, -100f, 0f, 960f, -320f)]
    [InlineData(0f, 900f, 1f, 0f, 540f)]
    [InlineData(0f, 0f, -1f, 0f, -540f)]
    public void An_off_screen_point_is_pinned_to_the_edge(float x, float y, float depth, float edgeX, float edgeY)
    {
        var (edge, _) = ScreenEdge.GetOffScreenPosition(new Vector3(x, y, depth), new Vector2(960f, 540f));
        Assert.True(Vector2.Distance(new Vector2(edgeX, edgeY), edge) < 0.01f, $"{edge}");
    }

    [Theory]
    [InlineData(960f, 0f, 800f, 0f)]
    [InlineData(0f, -540f, 0f, -400f)]
    [InlineData(800f, 400f, 565.69f, 282.84f)]
    [InlineData(-960f, 48f, -796.03f, 39.8f)]
    public void The_edge_is_mapped_onto_an_ellipse(float x, float y, float placeX, float placeY)
    {
        var place = ScreenEdge.FindIndicatiorScreenPoint(new Vector2(x, y), new Vector2(800f, 400f));
        Assert.True(Vector2.Distance(new Vector2(placeX, placeY), place) < 0.01f, $"{place}");
    }

    [Theory]
    [InlineData(12.5f, "12m", 1f, false)]
    [InlineData(13.5f, "14m", 1f, false)]
    [InlineData(5f, "5m", 0f, false)]
    [InlineData(0f, "0m", 0f, true)]
    [InlineData(-40f, "40m", 1f, true)]
    public void A_marker_shows_whole_metres_fades_near_the_player_and_points_at_what_is_behind(
        float ahead, string text, float alpha, bool hasArrow)
    {
        using var stage = new WindowStage(IndicatorWindows.Create, new NoPlayer());
        var (player, target) = (stage.Runtime.Scenes.Add(new SceneObject("Player")), stage.Runtime.Scenes.Add(new SceneObject("Goal")));
        target.Position = Vector3.UnitZ * ahead;
        stage.Show<IndicatorsPopupViewModel>().AddIndicator.Execute(new IndicatorViewModel
        {
            Target = { Value = target },
            PlayerTransform = { Value = player },
            ShowDistance = { Value = true },
            ShowArrow = { Value = true },
            MinIndicatorShowDistance = { Value = 5f },
        });
        stage.Play(0.1f);

        var view = stage.Find<IndicatorView>();
        Assert.Equal((text, alpha, hasArrow), (view.DistanceLabel.Text, view.CanvasGroup.Opacity, view.DirectionArrow.IsActive));
    }
}
