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
    [InlineData(300f, -100f, -1f, -960f, 0f)]
    [InlineData(300f, -100f, 0f, 960f, -320f)]
    [InlineData(0f, 900f, 1f, 0f, 540f)]
    [InlineData(0f, 0f, -1f, 960f, 0f)]
    public void An_off_screen_point_is_pinned_to_the_edge(float x, float y, float depth, float edgeX, float edgeY)
    {
        var (edge, _) = ScreenEdge.GetOffScreenPosition(new Vector3(x, y, depth), new Vector2(960f, 540f));
        Assert.True(Vector2.Distance(new Vector2(edgeX, edgeY), edge) < 0.01f, $"{edge}");
    }

    [Theory]
    [InlineData(200f, 0f, 200f, 0f)]
    [InlineData(20f, 0f, 110f, 0f)]
    [InlineData(-20f, 10f, -110f, 10f)]
    [InlineData(0f, 190f, 0f, 210f)]
    [InlineData(900f, 60f, 900f, 160f)]
    [InlineData(900f, -400f, 900f, -410f)]
    public void A_marker_goes_beside_what_it_would_cover_and_at_the_edge_along_it(float x, float y, float placeX, float placeY)
    {
        var room = new MarkerRoom { Taken = { new(-60f, -180f, 120f, 340f), new(760f, -360f, 200f, 470f) } };
        var wanted = new Vector2(x, y);
        Assert.Equal(new Vector2(placeX, placeY), room.Find(wanted, wanted, new Vector2(50f), new Vector2(900f, 480f)));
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
        using var stage = new WindowStage(IndicatorWindows.Create);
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

    [Fact]
    public void The_distance_stays_in_the_picture_wherever_the_target_sinks()
    {
        using var stage = new WindowStage(IndicatorWindows.Create);
        var target = stage.Runtime.Scenes.Add(new SceneObject("Goal"));
        stage.Show<IndicatorsPopupViewModel>().AddIndicator.Execute(new IndicatorViewModel
        {
            Target = { Value = target }, ShowArrow = { Value = true }, DistancePosition = { Value = new Vector2(0f, -52f) },
        });
        for (var height = 0f; height > -10f; height -= 0.2f)
        {
            target.Position = new Vector3(0f, height, 10f);
            stage.Play(0.1f);
            var (marker, label) = (stage.Find<IndicatorView>().RectTransform, stage.Find<IndicatorView>().DistanceLabel.Element);
            var lowest = marker.AnchoredPosition.Y + label.AnchoredPosition.Y - label.Size.Y / 2f;
            Assert.True(lowest >= -marker.Canvas!.Size.Y / 2f, $"{lowest} at {height}");
        }
    }

    [Theory]
    [InlineData(0f, true)]
    [InlineData(20f, false)]
    public void A_marker_of_what_lies_behind_the_hero_shows_its_direction_over_his_head(float aside, bool isRaised)
    {
        using var stage = new WindowStage(IndicatorWindows.Create);
        var (player, target) = (stage.Runtime.Scenes.Add(new SceneObject("Player")), stage.Runtime.Scenes.Add(new SceneObject("Goal")));
        (player.Position, target.Position) = (new Vector3(0f, -1.4f, 5f), new Vector3(aside, 0f, 50f));
        stage.Show<IndicatorsPopupViewModel>().AddIndicator.Execute(
            new IndicatorViewModel { Target = { Value = target }, PlayerTransform = { Value = player } });
        stage.Play(0.1f);

        var view = stage.Find<IndicatorView>();
        var (canvas, place) = (view.RectTransform.Canvas!.Size, view.RectTransform.AnchoredPosition);
        Assert.Equal(InPicture(target.Position).X, place.X, 1f);
        Assert.Equal(isRaised, place.Y - view.IconSize.Y / 2f > InPicture(player.Position + Vector3.UnitY * 1.8f).Y);

        Vector2 InPicture(Vector3 point) => (stage.Runtime.Cameras.Output.WorldToViewport(point).AsVector2() - new Vector2(0.5f)) * canvas;
    }
}
