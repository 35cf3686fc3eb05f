/*
 * Checks how numbers are written into labels and how a looping move animation behaves. The text
 * tests read the label after the call, while the animation test samples the element's position at
 * fixed frame intervals and then disables it.
 */
using System.Numerics;
using Skyline.Engine.Animation.Tweens;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;
using Skyline.TestSupport;
using Skyline.Ui.Framework.Common.Effects;
using Skyline.Utilities.Text;
using Skyline.Utilities.Tweens;

namespace Skyline.Tests.Utilities;

public sealed class TextAndTweenTests : GameTest
{
    /// <summary>
    /// Truncation goes towards zero: -7.9 gives -7, and 1.0625 gives 1.062 where rounding up would
    /// give 1.063. A result of zero loses its minus sign, but -0.5 keeps it.
    /// </summary>
    [Theory]
    [InlineData(2.5, 2, "2.5")]
    [InlineData(3.999, 2, "3.99")]
    [InlineData(-0.004, 2, "0")]
    [InlineData(-0.5, 1, "-0.5")]
    [InlineData(-7.9, 0, "-7")]
    [InlineData(1.0625, 3, "1.062")]
    public void Fractions_are_truncated_and_lose_their_trailing_zeros(double number, int precision, string expected)
    {
        var label = new Label();
        IntegerText.SetText(label, number, precision);
        Assert.Equal(expected, label.Text);
    }

    [Fact]
    public void Integers_are_written_without_allocating()
    {
        var label = new Label();
        var number = -43L;
        // The number changes with each call, so the text is really rewritten. The label ends at
        // -45, two calls after -43.
        Assert.Equal(0, GameDriver.MeasureGarbage(() => IntegerText.SetText(label, --number, "$", "m")));
        Assert.Equal("$-45m", label.Text);
    }

    [Fact]
    public void A_prepared_move_starts_part_of_the_way_in_then_loops_during_a_pause_and_returns_when_disabled()
    {
        Game.Clock.TimeScale = 0f;
        var element = Place<Element>();
        element.Object.Add(new MoveWithPrepareView
        {
            Config = new MoveAnimationConfig
            {
                StartOffset = new Vector3(50f, 0f, 0f),
                EndPosition = new Vector3(100f, 0f, 0f),
                DurationToEndPosition = 1f,
                DurationToStartPosition = 1f,
                Ease = Ease.Linear,
            },
        });

        // The move starts halfway at 50, so the first leg takes 30 frames and later ones 60. The
        // tolerance of 4 allows for a frame or two of difference.
        foreach (var expected in new[] { 50f, 100f, 50f, 0f, 50f, 100f, 50f })
        {
            Assert.Equal(expected, element.AnchoredPosition.X, 4f);
            Frames(30);
        }

        // Leaves the element partway, at about a third of the way out, so that the return to zero
        // cannot be a coincidence.
        Frames(20);
        element.Object.IsActive = false;
        Frames(5);
        Assert.Equal(Vector2.Zero, element.AnchoredPosition);
    }
}
