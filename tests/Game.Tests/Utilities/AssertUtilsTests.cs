/*
 * Pins down the errors of the argument checks in AssertUtils: their kind, exact message and
 * parameter name. A table of failing calls feeds one theory, and two more tests cover a missing
 * argument name and the calls that must pass.
 */
using Skyline.Utilities;

namespace Skyline.Tests.Utilities;

public class AssertUtilsTests
{
    /// <summary>
    /// Each row holds a call, the error's kind, its message and its parameter name, which is null
    /// where the error is an InvalidOperationException. That kind marks a failed comparison or
    /// wrong bounds: 2 in the range 4 to 1 fails on the bounds, not on the value. The exclusive
    /// check also refuses equal bounds, as nothing lies between them.
    /// </summary>
    public static readonly TheoryData<Action, Type, string, string?> Failures = new()
    {
        {
            () => AssertUtils.NotNull<object>(null, "storage"),
            typeof(ArgumentNullException), "Argument 'storage' can't be null.", "storage"
        },
        { () => AssertUtils.NotEmpty(null, "id"), typeof(ArgumentNullException), "Argument 'id' can't be null.", "id" },
        { () => AssertUtils.NotEmpty("", "id"), typeof(ArgumentException), "Argument 'id' can't be empty.", "id" },
        { () => AssertUtils.IsValidArg(false, "node"), typeof(ArgumentException), "Invalid value of argument", "node" },
        { () => AssertUtils.IsValidArg(false, "node", "Node does not exist"), typeof(ArgumentException), "Node does not exist", "node" },
        {
            () => AssertUtils.Greater(2, "a", 2, "b"),
            typeof(InvalidOperationException), "The a value must be bigger than the b value", null
        },
        {
            () => AssertUtils.GreaterOrEqual(1, "a", 2, "b"),
            typeof(InvalidOperationException), "The a value must be greater than or equal to the b value", null
        },
        { () => AssertUtils.Less(2, "a", 2, "b"), typeof(InvalidOperationException), "The a value must be less than the b value", null },
        {
            () => AssertUtils.LessOrEqual(3, "a", 2, "b"),
            typeof(InvalidOperationException), "The a value must be less than or equal to the b value", null
        },
        {
            () => AssertUtils.InRange(5, "level", 1, 4),
            typeof(ArgumentOutOfRangeException), "The argument value must be in range [1, 4].", "level"
        },
        {
            () => AssertUtils.InRange(2, "level", 4, 1),
            typeof(InvalidOperationException), "The min value must be less than or equal to the max value", null
        },
        {
            () => AssertUtils.InRangeExclusive(4, "level", 1, 4),
            typeof(ArgumentOutOfRangeException), "The argument value must be in range (1, 4).", "level"
        },
        {
            () => AssertUtils.InRangeExclusive(1, "level", 1, 1),
            typeof(InvalidOperationException), "The min value must be less than the max value", null
        },
    };

    /// <summary>
    /// Delegates cannot be serialised for test discovery, so the rows are enumerated only when the
    /// test runs.
    /// </summary>
    [Theory]
    [MemberData(nameof(Failures), DisableDiscoveryEnumeration = true)]
    public void A_failed_check_raises_its_error_with_nothing_added(Action check, Type kind, string message, string? parameter)
    {
        var error = Assert.ThrowsAny<Exception>(check);

        Assert.IsAssignableFrom(kind, error);
        // ArgumentException normally appends the parameter name to its message, so equality here
        // requires an error that leaves the text bare.
        Assert.Equal(message, error.Message);
        // The cast gives null for other kinds of error, which matches the null in their rows.
        Assert.Equal(parameter, (error as ArgumentException)?.ParamName);
    }

    [Fact]
    public void A_missing_name_fails_even_for_a_present_argument()
    {
        // The object is fine; the null name alone must fail, and the error names the check's own
        // parameter.
        var error = Assert.Throws<ArgumentNullException>(() => AssertUtils.NotNull(new object(), null!));

        Assert.Equal("argumentName", error.ParamName);
    }

    [Fact]
    public void Checks_that_hold_do_nothing()
    {
        // A single space counts as not empty.
        AssertUtils.NotEmpty(" ", "id");
        AssertUtils.Greater(2, "a", 1, "b");
        AssertUtils.GreaterOrEqual(2, "a", 2, "b");
        AssertUtils.LessOrEqual("a", "a", "a", "b");
        // Both ends of the inclusive range are allowed, while the table shows 4 refused by the
        // exclusive one.
        AssertUtils.InRange(1, "level", 1, 4);
        AssertUtils.InRange(4, "level", 1, 4);
        AssertUtils.InRangeExclusive(2, "level", 1, 4);
    }
}
