using System.Globalization;
using System.Numerics;
using Skyline.Configuration.Settings;
using Skyline.Content.Ui.Hud.Bars;
using Skyline.Content.Ui.Hud.Space;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;
using Skyline.Tests.Ui.Framework;
using Skyline.Ui.Hud;
using Skyline.Ui.Hud.HealthBars;

namespace Skyline.Tests.Ui.Hud;

public sealed class HealthBarTests : IDisposable
{
    private static readonly Vector3 Ahead = new(0f, 0f, 5f);

    private readonly WindowStage _stage = new(HealthBarWindows.Create, new NoPlayer());
    private readonly HealthBarSettings _styles = HealthBarStyles.Create();
    private readonly HealthBarViewModel _model = new();

    private HealthBarView View => _stage.Find<HealthBarView>();

    private HealthBar Bar => View.HealthView;

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void The_impact_fill_trails_the_health_and_waits_for_the_last_of_quick_hits()
    {
        Show(_styles.Enemy with { HealthPattern = Curve.Linear((0f, 0f), (1f, 1f)) });
        _model.Health.Value = 0.7f;
        _stage.Play(0.3f);
        _model.Health.Value = 0.5f;
        _stage.Play(0.3f);
        Assert.Equal((0.5f, 1f, 1f), (Bar.HealthFill, Bar.HealthImpactFill, AlphaOf(Bar)));

        _stage.Play(2f);
        Assert.Equal((0.5f, 0.5f, _styles.Enemy.DefaultAlpha), (Bar.HealthFill, Bar.HealthImpactFill, AlphaOf(Bar)));
    }

    [Fact]
    public void Low_health_blinks_and_stays_visible_until_it_rises_again()
    {
        Show(_styles.Player);
        var usual = Bar.HealthBarImage.Style;
        _model.Health.Value = 0.1f;
        _stage.Play(3f);
        Assert.Equal((Bar.HealthBarImage.Style.Fill, 1f), (Bar.HealthBarImage.Style.FillEnd!.Value, AlphaOf(Bar)));

        _model.Health.Value = 0.9f;
        Assert.Equal(usual, Bar.HealthBarImage.Style);
    }

    [Fact]
    public void A_hit_during_the_show_animation_leaves_the_bar_at_its_own_size()
    {
        Show(_styles.Enemy, seconds: 0.08f);
        Assert.NotEqual(Vector3.One, Bar.Root.LocalScale);
        _model.Health.Value = 0.5f;
        Assert.Equal((Vector3.One, Color.White), (Bar.Root.LocalScale, Bar.HealthBarImage.Color));
    }

    [Theory]
    [InlineData(250f, "1.0 1.0 0.5")]
    [InlineData(200f, "1.0 1.0 -")]
    [InlineData(900f, "1.0 1.0 1.0")]
    [InlineData(0f, "- - -")]
    public void A_shield_fills_segments_of_a_hundred_points_from_the_start(float points, string expected)
    {
        _model.ShieldViews.Value = points;
        Show(_styles.Enemy);
        Assert.Equal(expected, string.Join(' ', View.ShieldSegments.Select(
            static segment => AlphaOf(segment) == 0f ? "-" : segment.HealthFill.ToString("0.0", CultureInfo.InvariantCulture))));
    }

    [Fact]
    public void The_bar_follows_its_target_and_hides_behind_the_camera_and_far_from_the_player()
    {
        _model.PlayerTransform.Value = _stage.Runtime.Scenes.Add(new SceneObject("Player"));
        Show(_styles.Enemy);
        Follow(Ahead);
        Assert.Equal((new Vector3(640f, 360f, 0f), 1f), (Vector3.Round(View.Object.Position), View.ViewCanvasGroup!.Opacity));

        Follow(-Ahead);
        Assert.Equal(0f, View.ViewCanvasGroup.Opacity);

        Follow(Vector3.UnitZ * _styles.Enemy.DistanceToHide);
        Assert.False(View.Object.IsActive);

        Follow(Ahead);
        Assert.Equal((true, 1f), (View.Object.IsActive, View.ViewCanvasGroup.Opacity));
    }

    [Theory]
    [InlineData(200f, 660f, true)]
    [InlineData(200f, 500f, false)]
    [InlineData(600f, 660f, false)]
    public void The_bar_gives_way_to_a_plate_of_the_HUD(float x, float y, bool expected)
    {
        Show(_styles.Enemy);
        var plate = _stage.Runtime.Scenes.Add(new SceneObject("Plate"), View.Object.GetInParents<Canvas>()!.Object);
        plate.Add<Element>().Pin(AnchorPoint.TopLeft, 48f, 36f, 500f, 110f);
        plate.Add(new HudPlate());
        Follow(_stage.Runtime.Cameras.Output.ScreenToRay(new Vector2(x, y)).At(5f));
        Assert.Equal(expected, View.HealthView.Object.Parent!.Require<Element>().Shift.Y < -20f);
    }

    private static float AlphaOf(HealthBar bar) => bar.Object.Require<ElementGroup>().Opacity;

    private void Show(HealthBarConfiguration configuration, float seconds = 2f)
    {
        _model.Health.Value = 1f;
        _model.Configuration.Value = configuration;
        _model.ShieldConfiguration.Value = _styles.EnemyShield;
        _stage.Show<HealthBarSetPopupViewModel>().Units.Add(_model);
        _stage.Play(seconds);
    }

    private void Follow(Vector3 point)
    {
        _model.HeadPosition.Value = point - View.HeadOffset;
        _model.UpdatePosition.Execute(_stage.Runtime.Cameras.Output);
        _stage.Play(0.2f);
    }
}
